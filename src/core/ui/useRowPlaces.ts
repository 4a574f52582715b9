import { useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { type Place, placesOf } from './carried';

/** As high as most rows are; one that has been drawn says it itself. */
const usualHeight = 72;

/**
 * Tells a list where its rows lie. React Native remembers rows by their number: once one has gone elsewhere it guesses
 * where the others are, and they jump while the user scrolls.
 */
export function useRowPlaces(keys: readonly string[]) {
  const { current: known } = useRef({ heights: new Map<string, number>(), changes: 0 });
  let places: Place[] = [];
  let asOf = -1;

  return {
    note: (key: string) => (event: LayoutChangeEvent) => {
      const { height } = event.nativeEvent.layout;
      if (known.heights.get(key) === height) return;
      known.heights.set(key, height);
      known.changes++;
    },
    getItemLayout(_: unknown, index: number) {
      if (asOf !== known.changes) places = placesOf(keys.map((key) => known.heights.get(key) ?? usualHeight));
      asOf = known.changes;
      const { y: offset, height: length } = places[index];
      return { index, offset, length };
    },
  };
}
