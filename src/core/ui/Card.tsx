import { StyleSheet } from 'react-native';
import { EndsCard, Rows } from './Rows';
import { Touchable, type TouchableProps } from './Touchable';
import { useTheme } from './theme';
import { pageMargin } from './window';

/** What belongs together on a page. Rows fill it to its round corners, with lines between them. */
export function Card({ style, children, ...rest }: TouchableProps) {
  const theme = useTheme();
  return (
    <Touchable {...rest} style={[styles.card, { backgroundColor: theme.surface }, style]}>
      <EndsCard value={true}>
        <Rows>{children}</Rows>
      </EndsCard>
    </Touchable>
  );
}

export const cardRadius = 14;

const styles = StyleSheet.create({
  card: { marginHorizontal: pageMargin, borderRadius: cardRadius, overflow: 'hidden' },
});
