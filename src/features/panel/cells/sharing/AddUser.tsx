import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { asSeen } from '../../../../core/language/asSeen';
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
import { accountIn, findAccount, type Invited, type NearAccount, whyNotShared } from './sharing';

/** Finds the person to share with, and says no before there is anything to save. */
export function AddUser() {
  const say = usePageWords();
  const { cell } = useParams<'AddShareUser'>();
  const { push, isFocused } = useNavigation();
  const supportPhone = usePhoneAccounts();
  const [typed, setTyped] = useState('');
  const { busy, ask } = useTask();

  const goOn = (invited: Invited) => push('AddShareSelectPermissions', { cell, invited });

  async function find(who: NearAccount) {
    const { userId, userStatus } = (await findAccount(who)) ?? {};
    if (!isFocused()) return;
    if (userStatus === 'own') return tell(say('share_userAlreadyInAccount'));
    if (userId) return goOn({ ...who, isRegistered: true });
    if (who.accountType === 'phone') return tell(say('share_userNotExist'));
    Dialog.show({
      title: say('share_notice'),
      content: say('share_unregisteredDialogContent'),
      confirmText: say('share_next'),
      onConfirm: () => goOn({ ...who, isRegistered: false }),
    });
  }

  function next() {
    Keyboard.dismiss();
    const who = accountIn(typed.trimEnd(), supportPhone);
    if (!who) return tell(say('share_emailErrTip'));
    ask(
      () => find(who),
      (reason) => tellFailure(reason, whyNotShared(reason, say)),
    );
  }

  return (
    <Screen
      title={say('share_addShareUserTitle')}
      foot={
        <Button onPress={next} busy={busy} disabled={!typed}>
          {say('share_next')}
        </Button>
      }
    >
      <Card>
        <Input
          autoFocus
          value={typed}
          // What can be seen stays as it was typed: a number may be the beginning of an address.
          onChangeText={(text) => setTyped(westernDigits(asSeen(text)).trimStart())}
          maxLength={64}
          placeholder={say(supportPhone ? 'share_addInputHint' : 'share_addInputEmailHint')}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="next"
          onSubmitEditing={typed ? next : undefined}
          style={styles.field}
        />
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({ field: { minHeight: 56, paddingStart: 16 } });
