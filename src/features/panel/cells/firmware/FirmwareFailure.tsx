import { EmptyView } from '../../../../core/ui/EmptyView';
import { Illustration } from '../../../../core/ui/Illustration';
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
  return (
    <Screen
      noScroll
      foot={
        <Button onPress={() => popTo('VersionUpdate', { cell, retry: Date.now() })}>
          {t('common_try_again')}
        </Button>
      }
    >
      <EmptyView
        picture={<Illustration name="offline" />}
        title={say('info_updateFailed')}
        message={t('panel:updateFailedTip')}
      />
    </Screen>
  );
}
