import { StyleSheet } from 'react-native';
import { Text } from '../../core/ui/Text';
import { useTexts } from '../../service/texts';
import { product } from './product';

/** Another maker's camera gets less of a plan. Without a camera that is said of all. */
export function ScopeNote({ deviceId, velkaroPaasFlag }: { deviceId?: string; velkaroPaasFlag?: boolean }) {
  const t = useTexts();
  if (!product().favoursOwnCameras) return null;
  if (deviceId && velkaroPaasFlag !== false) return null;
  return (
    <Text size={12} dim style={styles.note}>
      {`* ${deviceId ? t('common.device.tips') : t('common.service.tips')}`}
    </Text>
  );
}

const styles = StyleSheet.create({ note: { lineHeight: 17, marginBottom: 8 } });
