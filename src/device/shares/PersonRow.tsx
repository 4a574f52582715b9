import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SwipeRow } from '../../core/ui/SwipeRow';
import { Text } from '../../core/ui/Text';
import { useTheme } from '../../core/ui/theme';
import { GlyphPicture } from '../components/GlyphPicture';
import { ListItem } from '../components/ListItem';

interface PersonRowProps {
  account: string;
  /** Why the person has no access yet, in a word. */
  state?: string;
  /** What a swipe offers, and a press where there is nothing to see of the person yet. */
  remove: string;
  onRemove: () => void;
  onPress?: () => void;
  elementIds?: { row: string; remove: string };
  /** Stands at the end. */
  children?: ReactNode;
}

/** Somebody with whom a device is shared. */
export function PersonRow({
  account,
  state,
  remove,
  onRemove,
  onPress,
  elementIds,
  children,
}: PersonRowProps) {
  const theme = useTheme();
  return (
    <SwipeRow action={remove} onAction={onRemove} width={96} elementId={elementIds?.remove}>
      <ListItem
        picture={<GlyphPicture name="memberDefaultIcon" glyph="person" size={40} round />}
        extra={children}
        onPress={onPress ?? onRemove}
        noArrow={!onPress}
        elementId={elementIds?.row}
      >
        {/* Two people mostly differ at an end. */}
        <Text numberOfLines={1} ellipsizeMode="middle">
          {account}
        </Text>
        {state && (
          <Text size={12} dim style={[styles.state, { backgroundColor: theme.field }]}>
            {state}
          </Text>
        )}
      </ListItem>
    </SwipeRow>
  );
}

const styles = StyleSheet.create({
  state: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 8,
    overflow: 'hidden',
  },
});
