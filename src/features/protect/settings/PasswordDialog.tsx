import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTask } from '../../../core/screen/useTask';
import { Input } from '../../../core/ui/Input';
import { type Presented, present } from '../../../core/ui/present';
import { Text } from '../../../core/ui/Text';
import { toast } from '../../../core/ui/toast';
import { colors } from '../../../service/colors';
import { ConfirmDialog } from '../../../service/components/ConfirmDialog';
import { tellFailure } from '../../../service/failures';
import { useTexts } from '../../../service/texts';
import { inspectionApi } from '../inspection/inspectionApi';

/** Asks for the password of a camera, and tells whether the user knows it. Closing the dialog in any way is a no. */
export const typesPassword = (deviceId: string) =>
  new Promise<boolean>((answer) => {
    let isRight = false;
    present(
      (modal) => (
        <PasswordDialog
          {...modal}
          deviceId={deviceId}
          onRight={() => {
            isRight = true;
            modal.onClose();
          }}
        />
      ),
      () => answer(isRight),
    );
  });

/** The password lives in here alone, and leaves the phone only encrypted. */
function PasswordDialog({
  deviceId,
  onRight,
  ...modal
}: Presented & { deviceId: string; onRight: () => void }) {
  const t = useTexts();
  const [password, setPassword] = useState('');
  const { busy, ask } = useTask();
  const isOpen = useRef(true);
  isOpen.current = modal.visible;

  const check = () =>
    ask(async () => {
      const { valid, code } = await inspectionApi.checkPassword(deviceId, password);
      // Who has given up meanwhile has granted nothing.
      if (!isOpen.current) return;
      if (valid === true) onRight();
      else {
        const isOffline = code === 'DeviceOffline';
        toast.info(t(isOffline ? 'switch.premission.result.offline' : 'switch.premission.result.wrong'));
      }
    }, tellFailure);

  return (
    <ConfirmDialog
      {...modal}
      title={t('switch.premission.operate.title')}
      content={
        <View style={styles.content}>
          <Text size={14} color={colors.tip} style={styles.why}>
            {t('switch.premission.operate.tip')}
          </Text>
          <Input
            value={password}
            onChangeText={setPassword}
            secret
            buttonIds={{
              clear: 'QuvoProtectSetting_passwordClear_9d2b66',
              show: 'QuvoProtectSetting_passwordShow_fc5983',
              hide: 'QuvoProtectSetting_passwordHide_edd47f',
            }}
            maxLength={40}
            placeholder={t('password.name')}
            style={styles.field}
          />
        </View>
      }
      busy={busy}
      confirmDisabled={!password}
      cancelId="QuvoProtectSetting_customCancel_3b7fc1"
      confirmId="QuvoProtectSetting_customConfirm_6191c0"
      onCancel={modal.onClose}
      onConfirm={check}
    />
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  why: { lineHeight: 20 },
  field: { paddingStart: 14, borderRadius: 10, backgroundColor: colors.bg },
});
