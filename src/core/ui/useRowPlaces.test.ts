import { renderHook } from '@testing-library/react-native';
import type { LayoutChangeEvent } from 'react-native';
import { useRowPlaces } from './useRowPlaces';

const drawn = (height: number) => ({ nativeEvent: { layout: { height } } }) as LayoutChangeEvent;

test('rows are known to lie where they are, also once one has moved into what stands above them', () => {
  const { result, rerender } = renderHook(useRowPlaces, { initialProps: ['top', 'a', 'b', 'c'] });
  const places = (count: number) =>
    Array.from({ length: count }, (_, index) => result.current.getItemLayout(undefined, index).offset);
  for (const [key, height] of Object.entries({ top: 500, a: 70, b: 100, c: 70 }))
    result.current.note(key)(drawn(height));
  expect(places(4)).toEqual([0, 500, 570, 670]);

  rerender(['top', 'b', 'c']);
  result.current.note('top')(drawn(570));
  expect(places(3)).toEqual([0, 570, 670]);
});
