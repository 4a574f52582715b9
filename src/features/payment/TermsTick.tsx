import { Pressable, StyleSheet, View } from 'react-native';
import { dress, undressed } from '../../core/language/texts';
import { Checkbox } from '../../core/ui/Checkbox';
import { Text } from '../../core/ui/Text';
import { TextLink } from '../../core/ui/TextLink';
import { colors } from '../../service/colors';
import { useTexts } from '../../service/texts';
import { openTerms } from './openTerms';

export function TermsTick({
  accepted,
  onChange,
  color = colors.theme,
  idPrefix,
}: {
  accepted: boolean;
  onChange: (accepted: boolean) => void;
  color?: string;
  idPrefix: string;
}) {
  const t = useTexts();
  return (
    <View style={styles.row}>
      <Checkbox
        checked={accepted}
        onChange={onChange}
        size={18}
        hitSlop={{ top: 12, bottom: 12, left: 12 }}
        style={styles.box}
        checkedColor={color}
        label={undressed(t('buy.agreement'))}
        elementId={`${idPrefix}Pay_term_1eeb5a`}
      />
      {/* A larger place to tick; keyboard and screen reader have the box and the link. */}
      <Pressable accessible={false} tabIndex={-1} onPress={() => onChange(!accepted)} style={styles.sentence}>
        <Text size={12} dim style={styles.words}>
          {dress(
            t('buy.agreement'),
            <TextLink color={color} onPress={openTerms} elementId={`${idPrefix}Pay_termCheck_2d05df`} />,
          )}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  box: { height: 24 },
  sentence: { flex: 1 },
  words: { lineHeight: 24 },
});
