import { useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useGoBack } from '../core/screen/useGoBack';
import type { Route } from '../core/shell/record';
import { HeaderBar } from '../core/ui/HeaderBar';
import { PageFrame } from '../core/ui/PageFrame';
import { Text } from '../core/ui/Text';
import { useTheme } from '../core/ui/theme';

/** Holds the place of a screen that is still to come, so that every way to it can be walked already. */
export const planned: Route = { component: PlannedScreen };

function PlannedScreen() {
  const { name, params } = useRoute();
  const { page, subText } = useTheme();
  return (
    <PageFrame
      header={<HeaderBar title={name} onBack={useGoBack()} backLabel="Back" background={page} />}
      scrollViewProps={{ contentContainerStyle: styles.params }}
    >
      <Text size={13} color={subText}>
        {JSON.stringify(params, null, 2)}
      </Text>
    </PageFrame>
  );
}

const styles = StyleSheet.create({ params: { padding: 20 } });
