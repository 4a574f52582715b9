/*
 * Draws the used share of a memory card as the filled part of a rounded bar.
 */
import { StyleSheet, View } from 'react-native';
import { useTheme } from '../../../../core/ui/theme';
import type { MemoryCard } from './storage';

/** How full a memory card is. */
export function StorageBar({ card: { used, room }, height }: { card: MemoryCard; height: number }) {
  const theme = useTheme();
  const shape = { height, borderRadius: height / 2 };
  // Here room is the whole size and not what is left: 5 used of 20 fills 25%. A size of 0 draws no
  // filling, which also avoids dividing by zero, and a share above 1 is cut to 100%.
  return (
    <View aria-hidden style={[styles.bar, shape, { backgroundColor: theme.line }]}>
      {used > 0 && room > 0 && (
        <View
          style={[
            shape,
            // Of a little, too, something is to be seen.
            { width: `${Math.min(used / room, 1) * 100}%`, minWidth: height, backgroundColor: theme.success },
          ]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ bar: { overflow: 'hidden' } });
