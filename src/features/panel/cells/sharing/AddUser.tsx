import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { westernDigits } from '../../../../core/language/digits';
import { useTask } from '../../../../core/screen/useTask';
import { Card } from '../../../../core/ui/Card';
import { Input } from '../../../../core/ui/Input';
import { usePhoneAccounts } from '../../../../device/accounts/usePhoneAccounts';
import { Button } from '../../../../device/components/Button';
import { Dialog } from '../../../../device/components/Dialog';
import { Screen } from '../../../../device/components/Screen';
import { tell, tellFailure } from '../../../../device/failures';
import { useNavigation, usePageWords, useParams } from '../../routes';
import { accountTypeOf, findAccount, type Invited, whyNotShared } from './sharing';

/** Finds the person to share with, and says no before there is anything to save. */
export function AddUser() {
  const say = usePageWords();
  const { cell } = useParams<'AddShareUser'>();
  const { push, isFocused } = useNavigation();
  const supportPhone = usePhoneAccounts();
  const [typed, setTyped] = useState('');
  const { busy, ask } = useTask();
  const account = westernDigits(typed).trimEnd();

  const goOn = (invited: Invited) => push('AddShareSelectPermissions', { cell, invited });

  async function find(accountType: Invited['accountType']) {
    const { userId, userStatus } = (await findAccount(account, accountType)) ?? {};
    if (!isFocused()) return;
    if (userStatus === 'own') return tell(say('share_userAlreadyInAccount'));
    if (userId) return goOn({ account, accountType, isRegistered: true });
    if (accountType === 'phone') return tell(say('share_userNotExist'));
    Dialog.show({
      title: say('share_notice'),
      content: say('share_unregisteredDialogContent'),
      confirmText: say('share_next'),
      onConfirm: () => goOn({ account, accountType, isRegistered: false }),
    });
  }

  function next() {
    Keyboard.dismiss();
    const type = accountTypeOf(account, supportPhone);
    if (!type) return tell(say('share_emailErrTip'));
    ask(
      () => find(type),
      (reason) => tellFailure(reason, whyNotShared(reason, say)),
    );
  }

  return (
    <Screen
      title={say('share_addShareUserTitle')}
      foot={
        <Button onPress={next} busy={busy} disabled={!account}>
          {say('share_next')}
        </Button>
      }
    >
      <Card>
        <Input
          autoFocus
          value={typed}
          onChangeText={setTyped}
          accepts={/^\S/}
          maxLength={64}
          placeholder={say(supportPhone ? 'share_addInputHint' : 'share_addInputEmailHint')}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="next"
          onSubmitEditing={account ? next : undefined}
          style={styles.field}
        />
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({ field: { minHeight: 56, paddingStart: 16 } });
