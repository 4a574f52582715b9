import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { drawIn } from '../../../standin/drawIn';
import { Input } from './Input';

function Digits() {
  const [text, setText] = useState('');
  return <Input aria-label="Code" value={text} onChangeText={setText} accepts={/^\d+$/g} />;
}

test('a field takes what it accepts, nothing else, and can be emptied', async () => {
  await drawIn('about', Digits);
  const type = (text: string) => {
    fireEvent.changeText(screen.getByLabelText('Code'), text);
    return screen.getByLabelText('Code').props.value;
  };

  expect(['12', '12a', '123', ''].map(type)).toEqual(['12', '12', '123', '']);
});
