import { fireEvent, screen } from '@testing-library/react-native';
import { drawIn } from '../../../standin/drawIn';
import { Switch } from '../../core/ui/Switch';
import { Text } from '../../core/ui/Text';
import { ListItem, type ListItemProps } from './ListItem';

test.each<[string, Partial<ListItemProps>, { row: boolean; control: boolean }]>([
  ['a usual row', {}, { row: true, control: true }],
  ['a grey row', { gray: true }, { row: false, control: false }],
  ['a grey row that can be pressed', { gray: true, grayPressable: true }, { row: true, control: false }],
  ['a disabled row', { disabled: true }, { row: false, control: false }],
])('%s takes presses on itself and its control: %j', async (_, props, { row, control }) => {
  const onPress = jest.fn();
  const onChange = jest.fn();
  await drawIn('panel', () => (
    <ListItem
      onPress={onPress}
      throttle={false}
      extra={<Switch value={false} onChange={onChange} label="Alarm" />}
      {...props}
    >
      <Text>Alarm of the camera</Text>
    </ListItem>
  ));

  fireEvent.press(screen.getByRole('switch', { name: 'Alarm' }));
  expect(onChange.mock.calls).toEqual(control ? [[true]] : []);

  onPress.mockClear();
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(row ? 1 : 0);
});

test.each([false, true])(
  'a title is read once: by its switch, or while that loads (%s) as a text',
  async (loading) => {
    const title = 'Alarm';
    await drawIn('panel', () => (
      <ListItem
        extra={<Text onPress={jest.fn()}>More</Text>}
        toggle={{ value: true, onChange: jest.fn() }}
        loading={loading}
      >
        {title}
      </ListItem>
    ));

    expect(screen.getByText(title).props.accessible).toBe(loading ? undefined : false);
    expect(screen.queryAllByRole('switch', { name: title })).toHaveLength(loading ? 0 : 1);
    expect(screen.queryAllByRole('button', { name: 'More' })).toHaveLength(loading ? 0 : 1);
  },
);
