import { StyleSheet, View } from 'react-native';
import type { Shown } from '../../../core/screen/useLoad';
import { Spinner } from '../../../core/ui/Spinner';
import { LoadFailure } from '../../../service/components/LoadFailure';

/** Stands in for one side of a page while it loads, and where it could not be loaded. */
export function NotThere({ failed, reason, reload }: Shown) {
  if (failed) return <LoadFailure reason={reason} onRetry={reload} />;
  return (
    <View style={styles.waiting}>
      <Spinner />
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
