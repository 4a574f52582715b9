import { StyleSheet, View } from 'react-native';
import { Text } from '../../../core/ui/Text';
import { pageMargin } from '../../../core/ui/window';
import { colors } from '../../../service/colors';
import { useTexts } from '../../../service/texts';
import { product } from '../product';
import { type HelpedCamera, openDetectionHelp } from './openDetectionHelp';

/** Says whether a plan has switched AI detection on, and leads to more about it where there is more. */
export function DetectionTip({
  isOn,
  camera,
  elementId,
}: {
  /** Nobody may know. */
  isOn: boolean | undefined;
  camera: HelpedCamera;
  elementId?: string;
}) {
  const t = useTexts();
  if (isOn === undefined) return null;
  return (
    <View style={styles.tip}>
      <Text size={14} dim style={styles.words}>
        {t(isOn ? 'result.AIdetection' : 'result.AIdetection.off')}
      </Text>
      {product().explainsDetection && (
        <Text
          size={14}
          color={colors.theme}
          onPress={() => openDetectionHelp(camera)}
          elementId={elementId}
          style={styles.more}
        >
          {t('result.AIdetection.more')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tip: { paddingHorizontal: pageMargin, paddingTop: 14, gap: 6, alignItems: 'flex-start' },
  words: { lineHeight: 20 },
  more: { textDecorationLine: 'underline' },
});
