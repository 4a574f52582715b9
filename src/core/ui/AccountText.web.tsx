import { StyleSheet } from 'react-native';
import type { AccountTextProps } from './AccountText';
import { Text } from './Text';

const endLength = 12;

/** A browser cuts texts at their end only, so the end stands apart and the rest gives way to it. */
export function AccountText({ children, style, ...rest }: AccountTextProps) {
  const cut = Math.max(children.length - endLength, 0);
  return (
    <Text {...rest} style={[styles.line, style]}>
      <Text {...rest} numberOfLines={1} style={styles.rest}>
        {children.slice(0, cut)}
      </Text>
      <Text {...rest}>{children.slice(cut)}</Text>
    </Text>
  );
}

// Addresses are read from left to right in every language.
const styles = StyleSheet.create({
  line: {
    display: 'flex',
    flexDirection: 'row',
    writingDirection: 'ltr',
    alignSelf: 'flex-start',
    maxWidth: '100%',
  },
  rest: { minWidth: 0, flexShrink: 1 },
});
