import { StyleSheet } from 'react-native';
import type { GlyphName } from './glyphs';
import { Icon } from './Icon';
import { Touchable, type TouchableProps } from './Touchable';
import { useTheme } from './theme';
import { Working } from './Working';

interface HeaderIconProps extends Pick<TouchableProps, 'onPress' | 'disabled' | 'elementId'> {
  icon: GlyphName;
  label: string;
  size?: number;
  color?: string;
  /** What it was pressed for is on its way. */
  busy?: boolean;
  /** For what can't be done at the moment; a press may say why. */
  dimmed?: boolean;
}

/** Something to do from a page's header. The drawing itself keeps to the page's margin, with room for a finger around it. */
export function HeaderIcon({
  icon,
  size = 24,
  color,
  busy = false,
  dimmed = false,
  ...touchable
}: HeaderIconProps) {
  const { text } = useTheme();
  const ink = color ?? text;
  return (
    <Touchable {...touchable} aria-busy={busy} hitSlop={10} style={dimmed && styles.dimmed}>
      <Working busy={busy} color={ink}>
        <Icon name={icon} size={size} color={ink} />
      </Working>
    </Touchable>
  );
}

const styles = StyleSheet.create({ dimmed: { opacity: 0.4 } });
