import { StyleSheet, View } from 'react-native';
import { Checkbox } from '../../core/ui/Checkbox';
import { Text } from '../../core/ui/Text';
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
        label={t('buy.agreement')}
        elementId={`${idPrefix}Pay_term_1eeb5a`}
      />
      <View style={styles.words}>
        <Text size={12} color={colors.subText} onPress={() => onChange(!accepted)}>
          {t('buy.agreement')}
        </Text>
        <Text size={12} color={color} onPress={openTerms} elementId={`${idPrefix}Pay_termCheck_2d05df`}>
          {t('buy.cloudService')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  box: { height: 24 },
  words: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
});
