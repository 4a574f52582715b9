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
  const { name } = useRoute();
  const { page, subText } = useTheme();
  return (
    <PageFrame
      noScroll
      header={<HeaderBar title={inWords(name)} onBack={useGoBack()} backLabel="Back" background={page} />}
    >
      <Text testID="planned" color={subText} align="center" style={styles.note}>
        This screen is still to come.
      </Text>
    </PageFrame>
  );
}

/** "RoomAIDetection" is "Room AI Detection". */
const inWords = (name: string) => name.replace(/(?<=[a-z])(?=[A-Z])|(?<=[A-Z])(?=[A-Z][a-z])/g, ' ');

const styles = StyleSheet.create({ note: { paddingHorizontal: 20, paddingTop: 160 } });
