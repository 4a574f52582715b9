import { fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { drawIn } from '../../../standin/drawIn';
import { Text } from '../../core/ui/Text';
import { ListView, type ListViewProps } from './ListView';

const reload = jest.fn();

type Views = Partial<Record<'emptyView' | 'errorView' | 'loadingView', ReactElement>>;
type Case = { rows?: number; noMore?: boolean } & Views & ListViewProps<number>['shows'];

const draw = (
  module: string,
  { rows = 0, noMore, emptyView, errorView, loadingView, ...shows }: Partial<Case>,
) =>
  drawIn(module, () => (
    <ListView
      data={Array.from({ length: rows }, (_, index) => index)}
      renderItem={(row) => <Text>{`Row ${row}`}</Text>}
      shows={{ failed: false, reload, ...shows }}
      noMore={noMore}
      emptyView={emptyView}
      errorView={errorView}
      loadingView={loadingView}
    />
  ));

const networkError = /network error/i;

test.each<[string, string, Parameters<typeof draw>[1], string | RegExp | undefined]>([
  ['about', 'no rows', {}, 'No data'],
  ['group', 'no rows and a view of its own', { emptyView: <Text>Add a lamp</Text> }, 'Add a lamp'],
  ['share', 'no rows after a failure', { failed: true }, networkError],
  ['share', 'a view of its own for a failure', { failed: true, errorView: <Text>Closed</Text> }, 'Closed'],
  ['share', 'some rows after a failure', { failed: true, rows: 1 }, undefined],
  ['about', '10 rows, the last ones', { noMore: true, rows: 10 }, undefined],
  ['about', '11 rows, the last ones', { noMore: true, rows: 11 }, 'No more'],
  ['about', '11 rows, more to come', { growing: true, rows: 11 }, 'Loading…'],
  ['share', '11 rows, more to come', { growing: true, rows: 11 }, undefined],
])('%s with %s', async (module, _, props, text) => {
  await draw(module, props);

  for (const said of ['No data', 'Add a lamp', 'Closed', networkError, 'No more', 'Loading…']) {
    expect(screen.queryByText(said) !== null).toBe(said === text);
  }
});

test('an empty list shows that it is loading', async () => {
  await draw('share', { loading: true });
  expect(screen.getByRole('progressbar')).toBeVisible();
});

test('five rows of its own stand for those that are on their way', async () => {
  await draw('panel', { loading: true, loadingView: <Text>A lamp</Text> });
  expect(screen.getAllByText('A lamp')).toHaveLength(5);
});

test('a tap on a failed list loads it again', async () => {
  await draw('homes', { failed: true });

  fireEvent.press(screen.getByText('Tap to reload'));

  expect(reload).toHaveBeenCalledTimes(1);
});
