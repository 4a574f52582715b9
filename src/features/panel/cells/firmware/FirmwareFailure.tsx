import { StyleSheet, View } from 'react-native';
import { EmptyView } from '../../../../core/ui/EmptyView';
import { Illustration } from '../../../../core/ui/Illustration';
import { useAnnounced } from '../../../../core/ui/useAnnounced';
import { Button } from '../../../../device/components/Button';
import { Screen } from '../../../../device/components/Screen';
import { useNavigation, usePageWords, useParams } from '../../routes';
import { useTexts } from '../../texts';

/** The new firmware did not get onto the device, or nothing was heard of it for too long. */
export function FirmwareFailure() {
  const t = useTexts();
  const say = usePageWords();
  const { popTo } = useNavigation();
  const { cell } = useParams<'FailureUpdate'>();
  const title = say('info_updateFailed');
  const advice = t('panel:updateFailedTip');
  const announced = useAnnounced(`${title}\n${advice}`);
  return (
    <Screen
      noScroll
      foot={
        <Button onPress={() => popTo('VersionUpdate', { cell, retry: Date.now() })}>
          {t('common_try_again')}
        </Button>
      }
    >
      <View {...announced} style={styles.page}>
        <EmptyView picture={<Illustration name="offline" />} title={title} message={advice} />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
