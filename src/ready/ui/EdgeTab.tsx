import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { GlyphName } from '../../core/ui/glyphs';
import { Icon } from '../../core/ui/Icon';
import { Text } from '../../core/ui/Text';
import { Touchable } from '../../core/ui/Touchable';
import { useTheme } from '../../core/ui/theme';

export interface EdgeTabProps {
  label: string;
  icon?: GlyphName;
  /** Only the icon shows until it is pressed, and again a moment later; the second press counts. */
  folds?: boolean;
  /** At the edge where lines end; otherwise where they start. */
  atEnd?: boolean;
  /** Without it there is nowhere to go yet, and no tab. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A small tab at the screen's edge, over the page, that leads somewhere else. */
export function EdgeTab({ label, icon, folds = false, atEnd = false, onPress, style }: EdgeTabProps) {
  const theme = useTheme();
  const [isOpen, setOpen] = useState(!folds);

  useEffect(() => {
    if (!folds || !isOpen) return;
    const timer = setTimeout(() => setOpen(false), 3000);
    return () => clearTimeout(timer);
  }, [folds, isOpen]);

  if (!onPress) return null;
  return (
    <Touchable
      label={label}
      aria-expanded={folds ? isOpen : undefined}
      throttle={folds ? false : undefined}
      onPress={isOpen ? onPress : () => setOpen(true)}
      hitSlop={6}
      style={[styles.tab, { backgroundColor: theme.surface }, atEnd ? styles.end : styles.start, style]}
    >
      {isOpen && (
        <Text size={13} color={theme.primary}>
          {label}
        </Text>
      )}
      {icon && <Icon name={icon} size={18} color={theme.primary} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tab: {
    position: 'absolute',
    bottom: 140,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 36,
    maxWidth: '70%',
    paddingHorizontal: 12,
    paddingVertical: 6,
    boxShadow: '0 1px 6px rgba(0,0,0,0.2)',
  },
  start: { start: 0, borderTopEndRadius: 18, borderBottomEndRadius: 18 },
  end: { end: 0, borderTopStartRadius: 18, borderBottomStartRadius: 18 },
});
