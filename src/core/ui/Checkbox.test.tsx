import { fireEvent, screen } from '@testing-library/react-native';
import { drawIn } from '../../../standin/drawIn';
import { Checkbox, type CheckboxProps } from './Checkbox';

test.each<[string, string, CheckboxProps, boolean[], boolean]>([
  ['share', 'follows every press', {}, [true, false], false],
  ['glintra', 'follows every press', {}, [true, false], false],
  ['protect', 'follows one of two quick presses', {}, [true], true],
  ['orders', 'shows what its screen says', { checked: false, throttle: false }, [true, true], false],
  ['orders', 'takes no press while it is disabled', { defaultChecked: true, disabled: true }, [], true],
])('%s: a check box %s', async (module, _, props, reported, checked) => {
  const onChange = jest.fn();
  await drawIn(module, () => <Checkbox {...props} label="I agree" onChange={onChange} />);

  for (let press = 0; press < 2; press++) fireEvent.press(screen.getByRole('checkbox'));

  expect(onChange.mock.calls.flat()).toEqual(reported);
  expect(screen.getByRole('checkbox', { checked })).toBeVisible();
});
