/*
 * Leads a paged list into a failed second page and checks which page each gesture asks the source
 * for. Reading the recorded calls also empties them, so an expectation sees only what was asked
 * since the previous read.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { FlatList, RefreshControl } from 'react-native';
import { drawIn } from '../../../standin/drawIn';
import { useInFront } from '../../core/screen/useInFront';
import { Text } from '../../core/ui/Text';
import { usePages } from '../../core/ui/usePages';
import { PagedList } from './PagedList';

/**
 * Page 1 names 2 as the next one and page 2 throws each time, so a retry ends in the failed state
 * again.
 */
const source = jest.fn(async (page = 1) => {
  if (page === 2) throw new Error('Page 2 is lost');
  return { rows: ['First row'], next: 2 };
});

function Rows() {
  const pages = usePages(source);
  useInFront(() => void pages.reload());
  return <PagedList pages={pages} renderItem={(row) => <Text>{row}</Text>} />;
}

test('where a later page has failed, a pull begins the list anew and a tap asks for that page', async () => {
  await drawIn('about', Rows);
  const asked = () => source.mock.calls.splice(0).map(([page]) => page);
  await screen.findByText('First row');
  await act(async () => screen.UNSAFE_getByType(FlatList).props.onEndReached());
  const retry = await screen.findByText('Tap to try again');
  // Drops the calls made so far, which would otherwise be counted with the retry.
  asked();

  fireEvent.press(retry);
  await screen.findByText('Tap to try again');
  expect(asked()).toEqual([2]);

  // Expects undefined and not 1, because a reload passes no page: the mock records the arguments
  // before the default fills in.
  await act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  expect(asked()).toEqual([undefined]);
});
