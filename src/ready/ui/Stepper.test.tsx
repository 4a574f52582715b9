import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { drawIn } from '../../../standin/drawIn';
import { Stepper } from './Stepper';

function Degrees() {
  const [value, setValue] = useState(7);
  return <Stepper label="Degrees" value={value} min={-10} max={12} step={5} onChange={setValue} />;
}

test.each([
  ['more than there is room for', ['plus', 'plus'], 12],
  ['less than there is room for', ['minus', 'minus', 'minus', 'minus'], -10],
  ['a number that is typed', ['-3'], -3],
  ['one beyond the limits', ['99'], 12],
  ['Arabic digits', ['٩'], 9],
  ['nothing at all', [''], 7],
])('%s leaves the number within its limits', async (_, deeds, expected) => {
  await drawIn('about', Degrees);
  const [less, more] = screen.getAllByRole('button');
  const input = screen.getByDisplayValue('7');
  for (const deed of deeds) {
    if (deed === 'plus') fireEvent.press(more);
    else if (deed === 'minus') fireEvent.press(less);
    else {
      fireEvent.changeText(input, deed);
      fireEvent(input, 'blur');
    }
  }

  expect(input.props.value).toBe(String(expected));
});
