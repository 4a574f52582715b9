import { StyleSheet, View } from 'react-native';
import { Card } from '../../../core/ui/Card';
import type { GlyphName } from '../../../core/ui/glyphs';
import { Icon } from '../../../core/ui/Icon';
import { Text } from '../../../core/ui/Text';
import { colors } from '../../../service/colors';
import { useTexts } from '../../../service/texts';
import { BlockTitle } from '../BlockTitle';

interface Figure {
  icon: GlyphName;
  label: string;
  /** Nothing while the cloud has not said it. */
  value?: string | number;
}

export interface FiguresCardProps {
  /** Without one, they are of the last seven days. */
  title?: string;
  figures: readonly [Figure, Figure];
  onPress?: () => void;
  elementId?: string;
}

/** Two numbers that say what a service has done. */
export function FiguresCard({ title, figures, onPress, elementId }: FiguresCardProps) {
  const t = useTexts();
  return (
    <Card onPress={onPress} elementId={elementId} style={styles.card}>
      <BlockTitle arrow={Boolean(onPress)}>{title ?? t('day.data.view', { day: 7 })}</BlockTitle>
      <View style={styles.figures}>
        {figures.map(({ icon, label, value }, index) => (
          <View key={label} accessible={!onPress} style={[styles.figure, index > 0 && styles.second]}>
            <Text size={13} dim style={styles.words}>
              {label}
            </Text>
            <View style={styles.value}>
              <Icon name={icon} size={18} color={colors.secondaryTip} />
              <Text size={22} bold style={styles.number}>
                {value ?? '--'}
              </Text>
            </View>
          </View>
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 14 },
  figures: { flexDirection: 'row' },
  figure: { flex: 1, justifyContent: 'space-between', gap: 6 },
  second: { marginStart: 16, paddingStart: 16, borderStartWidth: 1, borderColor: colors.border },
  words: { lineHeight: 17 },
  value: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  number: { flexShrink: 1 },
});
