import { StyleSheet } from 'react-native';
import { host } from '../../../../core/bridge/operations';
import { answerOrFindOut } from '../../../../core/screen/answerOrFindOut';
import { useFinish } from '../../../../core/screen/useFinish';
import { useTheme } from '../../../../core/ui/theme';
import { pageMargin } from '../../../../core/ui/window';
import { Button } from '../../../../device/components/Button';
import { NameInput } from '../../../../device/components/NameInput';
import { Screen } from '../../../../device/components/Screen';
import { useName } from '../../../../device/components/useName';
import { tell, tellFailure } from '../../../../device/failures';
import { launchedDevice, panelStore, useDevice } from '../../panel';
import { panelApi } from '../../panelApi';
import { readDevice, takeDevice } from '../../readDevice';
import { usePageWords } from '../../routes';
import { useTexts } from '../../texts';

export function RenameDevice() {
  const t = useTexts();
  const theme = useTheme();
  const say = usePageWords();
  const { name } = useDevice();
  const { name: newName, isChanged, isRight, field } = useName('device', name);
  const { busy, finish } = useFinish();

  const save = () =>
    isRight() &&
    finish(
      async () => {
        await rename(newName);
        takeDevice({ ...panelStore.getState().panel.device, name: newName });
        tell(say('info_modifyNameSucc', t('common:saveSuccess')));
        readDevice().catch(() => undefined);
        host.notifyModifyDeviceName({ ...launchedDevice(), newName }).catch(() => undefined);
      },
      (reason) => tellFailure(reason, say('info_modifyNameFail') || undefined),
    );

  return (
    <Screen
      title={say('info_deviceName')}
      foot={
        <Button onPress={save} busy={busy} disabled={!newName || !isChanged}>
          {say('info_save', t('component:save'))}
        </Button>
      }
    >
      <NameInput
        {...field}
        placeholder={say('info_inputNameHint')}
        color={theme.surface}
        style={styles.field}
      />
    </Screen>
  );
}

/** Where the answer was lost, the device itself tells whether it has its new name. */
const rename = (newName: string) =>
  answerOrFindOut(panelApi.renameDevice(newName), async () => {
    await readDevice();
    return panelStore.getState().panel.device.name === newName;
  });

const styles = StyleSheet.create({ field: { marginHorizontal: pageMargin } });
