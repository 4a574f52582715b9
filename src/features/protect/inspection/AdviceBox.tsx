import { StyleSheet, View } from 'react-native';
import { host } from '../../../core/bridge/operations';
import { Text } from '../../../core/ui/Text';
import { colors } from '../../../service/colors';
import { tellFailure } from '../../../service/failures';
import { useTexts } from '../../../service/texts';
import { adviceFor } from './advice';
import type { Cause } from './causes';

export function AdviceBox({ cause, elementId }: { cause: Cause; elementId: string }) {
  const t = useTexts();
  const advice = adviceFor[cause];
  if (!advice) return null;
  return (
    <View style={styles.box}>
      {advice.title && (
        <Text size={15} bold color={colors.text}>
          {t(advice.title)}
        </Text>
      )}
      {[advice.text, ...(advice.steps ?? [])].map((text) => (
        <Text key={text} size={14} color={colors.tip} style={styles.text}>
          {t(text)}
        </Text>
      ))}
      {advice.opensCloudSwitch && (
        <Text
          size={14}
          color={colors.theme}
          onPress={() => host.openCloudSwitch().catch(tellFailure)}
          elementId={elementId}
        >
          {t('inspection.solution.tosetting')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, padding: 14, borderRadius: 10, backgroundColor: colors.bg },
  text: { lineHeight: 20 },
});
