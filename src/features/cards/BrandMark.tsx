/*
 * Draws a card brand's picture in a small fixed frame, with the brand's name as the fallback.
 */
import { StyleSheet } from 'react-native';
import { Image } from '../../core/ui/Image';
import { Text } from '../../core/ui/Text';
import { colors } from '../../service/colors';
import { type Brand, brands } from './brands';

/** The mark of a card brand, or its name where the picture is missing. */
export function BrandMark({ brand }: { brand: Brand }) {
  // The key finds the picture, the name labels it. The fallback text is hidden from screen
  // readers, since the label already says the name.
  const { name } = brands[brand];
  return (
    <Image
      name={brand}
      label={name}
      fit="contain"
      fallback={
        <Text aria-hidden size={9} bold color={colors.tip} align="center" numberOfLines={2}>
          {name}
        </Text>
      }
      style={styles.mark}
    />
  );
}

/**
 * The frame measures 45 by 28 whether it holds picture or name.
 */
const styles = StyleSheet.create({
  mark: {
    width: 45,
    height: 28,
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.secondaryBorder,
    borderRadius: 4,
    backgroundColor: colors.white,
  },
});
