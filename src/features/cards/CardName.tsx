/*
 * Renders a card's name, with the brand's mark before it and the number below, either of which is
 * left out when nameOf finds none.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../core/ui/Text';
import type { SavedCard } from '../payment/cardCalls';
import { BrandMark } from './BrandMark';
import { nameOf } from './brands';

/** Tells the user which of their cards it is. */
export function CardName({ card }: { card: SavedCard }) {
  const { brand, name, number } = nameOf(card);
  return (
    <>
      <View style={styles.line}>
        {brand && <BrandMark brand={brand} />}
        <Text bold>{name}</Text>
      </View>
      {number && <Text size={15}>{number}</Text>}
    </>
  );
}

/**
 * Wrapping lets a long name move below the mark.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
});
