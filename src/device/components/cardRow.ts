/*
 * Picks the styles of a row by its place in the list. A single row, index 0 of 1, is first and
 * last at once and gets all four corners rounded.
 */
import { StyleSheet } from 'react-native';
import { cardRadius } from '../../core/ui/Card';
import { pageMargin } from '../../core/ui/window';

/** Makes the rows of a list look like one card. */
export const cardRow = (index: number, count: number) => [
  styles.row,
  index === 0 && styles.first,
  index === count - 1 && styles.last,
];

const styles = StyleSheet.create({
  row: { marginHorizontal: pageMargin, overflow: 'hidden' },
  first: { borderTopStartRadius: cardRadius, borderTopEndRadius: cardRadius },
  last: { borderBottomStartRadius: cardRadius, borderBottomEndRadius: cardRadius },
});
