import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { host } from '../../../../core/bridge/operations';
import { answerOrFindOut } from '../../../../core/screen/answerOrFindOut';
import { useMoveOn } from '../../../../core/screen/useMoveOn';
import { useTask } from '../../../../core/screen/useTask';
import { Card } from '../../../../core/ui/Card';
import { Input } from '../../../../core/ui/Input';
import { PageTitle } from '../../../../core/ui/PageTitle';
import { Button } from '../../../../device/components/Button';
import { Foot } from '../../../../device/components/Foot';
import { Screen } from '../../../../device/components/Screen';
import { tell, tellFailure } from '../../../../device/failures';
import { launchedDevice, panelStore, useDevice } from '../../panel';
import { panelApi } from '../../panelApi';
import { readDevice } from '../../readDevice';
import { useNavigation, usePageWords } from '../../routes';
import { useTexts } from '../../texts';

/** Chinese and Latin letters, digits, and "_", "@", "-" and blanks, but for one at the beginning. */
const accepted = /^[\u4e00-\u9fa5A-Za-z0-9_@-][\u4e00-\u9fa5A-Za-z0-9_@ -]*$/;

export function RenameDevice() {
  const t = useTexts();
  const say = usePageWords();
  const { goBack } = useNavigation();
  const moveOn = useMoveOn();
  const { name } = useDevice();
  const [typed, setTyped] = useState(name);
  const { busy, run } = useTask();
  const newName = typed.trimEnd();

  /** A name that was given elsewhere may hold what is not accepted here; it can be shortened all the same. */
  const change = (text: string) => {
    if (!text || accepted.test(text) || text.length < typed.length) setTyped(text);
  };

  const save = () =>
    run(
      async () => {
        await rename(newName);
        tell(say('info_modifyNameSucc', t('common:saveSuccess')));
        readDevice().catch(() => undefined);
        host.notifyModifyDeviceName({ ...launchedDevice(), newName }).catch(() => undefined);
        moveOn(goBack);
      },
      (reason) => tellFailure(reason, say('info_modifyNameFail') || undefined),
    );

  return (
    <Screen
      foot={
        <Foot>
          <Button onPress={save} busy={busy} disabled={!accepted.test(newName) || newName === name}>
            {say('info_save', t('component:save'))}
          </Button>
        </Foot>
      }
    >
      <PageTitle>{say('info_deviceName')}</PageTitle>
      <Card>
        <Input
          value={typed}
          onChangeText={change}
          onBlur={() => setTyped(newName)}
          maxLength={20}
          placeholder={say('info_inputNameHint')}
          style={styles.field}
        />
      </Card>
    </Screen>
  );
}

/** Where the answer was lost, the device itself tells whether it has its new name. */
const rename = (newName: string) =>
  answerOrFindOut(panelApi.renameDevice(newName), async () => {
    await readDevice();
    return panelStore.getState().panel.device.name === newName;
  });

const styles = StyleSheet.create({ field: { minHeight: 56, paddingStart: 16 } });
