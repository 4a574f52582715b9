import { StyleSheet, View } from 'react-native';
import type { GlyphName } from '../../../core/ui/glyphs';
import { Icon } from '../../../core/ui/Icon';
import { Text } from '../../../core/ui/Text';
import { useTheme } from '../../../core/ui/theme';

interface ControlTitleProps {
  glyph: GlyphName;
  title: string;
  value?: string;
}

/** For the eye: the control itself tells a screen reader its name and value. */
export function ControlTitle({ glyph, title, value }: ControlTitleProps) {
  const { subText } = useTheme();
  return (
    <View aria-hidden style={styles.row}>
      <Icon name={glyph} size={18} color={subText} />
      <Text size={14} style={styles.title}>
        {title}
      </Text>
      <Text size={14} dim>
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flex: 1 },
});
