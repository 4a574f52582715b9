import { StyleSheet } from 'react-native';

/** Makes the rows of a list look like one card. */
export const cardRow = (index: number, count: number) => [
  styles.row,
  index === 0 && styles.first,
  index === count - 1 && styles.last,
];

const radius = 14;

const styles = StyleSheet.create({
  row: { marginHorizontal: 16, overflow: 'hidden' },
  first: { borderTopStartRadius: radius, borderTopEndRadius: radius },
  last: { borderBottomStartRadius: radius, borderBottomEndRadius: radius },
});
