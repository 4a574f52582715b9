/*
 * Shows the advice for one cause under the heading that causeLooks gives it, or nothing where
 * there is no advice. Only the cause 'undecoded' adds a link, which asks the host app to open its
 * cloud switch and passes a failure to tellFailure.
 */
import { StyleSheet, View } from 'react-native';
import { host } from '../../../core/bridge/operations';
import { Text } from '../../../core/ui/Text';
import { colors } from '../../../service/colors';
import { tellFailure } from '../../../service/failures';
import { type PlainText, useTexts } from '../../../service/texts';
import { type Cause, causeLooks } from './causes';

/**
 * The texts appear in this order, one paragraph each. Each text is also the React key of its
 * paragraph, so a list must not hold the same one twice. A cause may be left out, as the record is
 * partial.
 */
const advice: Partial<Record<Cause, PlainText[]>> = {
  unauthorized: ['inspection.solution.premission'],
  undecoded: ['inspection.solution.secret'],
  privacy: ['inspection.solution.privacy'],
  offline: [
    'inspection.solution.device',
    'inspection.solution.device1',
    'inspection.solution.device2',
    'inspection.solution.device3',
    'inspection.solution.device4',
  ],
  network: [
    'inspection.solution.network',
    'inspection.solution.network1',
    'inspection.solution.network2',
    'inspection.solution.network3',
    'inspection.solution.network4',
  ],
};

/** What helps where an inspection could not see everything. */
export function AdviceBox({ cause, elementId }: { cause: Cause; elementId: string }) {
  const t = useTexts();
  const texts = advice[cause];
  // Callers can therefore render the box for any cause without checking first whether there is
  // advice for it.
  if (!texts) return null;
  return (
    <View style={styles.box}>
      <Text size={15} bold>
        {t(causeLooks[cause].text)}
      </Text>
      {texts.map((text) => (
        <Text key={text} size={14} color={colors.tip} style={styles.text}>
          {t(text)}
        </Text>
      ))}
      {cause === 'undecoded' && (
        // There the cloud can be allowed to read what the camera records.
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
