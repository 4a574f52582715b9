import { StyleSheet, View } from 'react-native';
import { Illustration } from '../../core/ui/Illustration';
import { Text } from '../../core/ui/Text';
import { Button } from '../../device/components/Button';
import { whyFailed } from './failures';
import { useTexts } from './texts';

interface LoadFailureProps {
  reason: unknown;
  onRefresh: () => void;
  elementId: string;
}

/** In place of a list that could not be loaded. */
export function LoadFailure({ reason, onRefresh, elementId }: LoadFailureProps) {
  const t = useTexts();
  return (
    <View style={styles.failure}>
      <Illustration name="offline" />
      <Text size={15} align="center">
        {whyFailed(reason)}
      </Text>
      <Button size="small" onPress={onRefresh} elementId={elementId} style={styles.refresh}>
        {t('device_setting_refresh')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 14 },
  refresh: { marginTop: 8, minWidth: 120 },
});
