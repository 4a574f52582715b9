/*
 * Covers its parent with a dark, partly transparent veil that holds one sentence and a help button
 * in its middle. The veil takes its size from the parent, so it has to be rendered inside the page
 * and after the content it is to cover.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../core/ui/Text';
import { Button } from '../../device/components/Button';
import { useTexts } from './texts';

/** Lies over the page of a device that cannot be reached. */
export function OfflineTip({ onHelp }: { onHelp: () => void }) {
  const t = useTexts();
  return (
    <View style={[StyleSheet.absoluteFill, styles.veil]}>
      <Text size={20} color="#ffffff" align="center">
        {t('help:offlineTip')}
      </Text>
      <Button type="border" onPress={onHelp} style={styles.button}>
        {t('device_need_help')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 32,
    padding: 24,
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  button: { minWidth: 150 },
});
