import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { asSeen } from '../../../core/language/asSeen';
import { westernDigits } from '../../../core/language/digits';
import { requestOnce } from '../../../core/screen/answerOrFindOut';
import { flagOf, textFor } from '../../../core/screen/failures';
import { useFinish } from '../../../core/screen/useFinish';
import { appStore } from '../../../core/shell/deviceApp';
import { Input } from '../../../core/ui/Input';
import { PageTitle } from '../../../core/ui/PageTitle';
import { Text } from '../../../core/ui/Text';
import { useTheme } from '../../../core/ui/theme';
import { useAnnounced } from '../../../core/ui/useAnnounced';
import { pageMargin } from '../../../core/ui/window';
import { Button } from '../../../device/components/Button';
import { Screen } from '../../../device/components/Screen';
import { tellFailure } from '../../../device/failures';
import { membersApi } from '../homesApi';
import { useNavigation } from '../routes';
import { useTexts } from '../texts';

const refusals = {
  ERR_YOU_IS_FAMILY_MEMBER: 'joinFamily:home_manage_join_home_already_join_toast',
  ERR_FAMILY_INVITE_EXPIRED: 'joinFamily:home_manage_join_home_invalid_toast',
  ERR_FAMILY_NOT_EXIST: 'familyManagement:home_manage_join_home_not_exist_toast',
  ERR_FAMILY_REQUEST_PENDING: 'joinFamily:apply_repeat',
  ERR_APPLY_FAMILY_MAX_LIMIT: 'share:tooManyRequests',
} as const;

/** Asks to be let into a home whose owner has given the user a code. */
export function JoinHome() {
  const t = useTexts();
  const theme = useTheme();
  const { replace } = useNavigation();
  const given = appStore.useStore(({ app }) => String(app.extendParam.inviteCode ?? ''));
  const [entered, setEntered] = useState(codeIn(given));
  const code = entered.trim();
  const [isLocked, setLocked] = useState(false);
  const lock = isLocked ? t('joinFamily:home_manage_join_home_invalid_code_max_toast') : undefined;
  const announced = useAnnounced(lock);
  const { busy, finish } = useFinish(() => replace('FamilyApplySuccess'));

  const join = () =>
    finish(
      () =>
        requestOnce(
          () => membersApi.join(code),
          (refusal) => flagOf(refusal) === 'ERR_FAMILY_REQUEST_PENDING',
        ),
      (reason) => {
        const flag = flagOf(reason);
        if (flag !== 'ERR_INVALID_CODE_LOCKED') {
          return tellFailure(reason, flag && t(textFor(reason, refusals, 'joinFamily:wrongCode')));
        }
        setLocked(true);
        setEntered('');
      },
    );

  return (
    <Screen>
      <PageTitle note={t('joinFamily:home_manage_join_home_tips')}>
        {t('familyManagement:home_manage_join_home')}
      </PageTitle>
      <Input
        autoFocus
        value={entered}
        onChangeText={(text) => setEntered(codeIn(text))}
        placeholder={t('joinFamily:home_manage_join_home_enter_invitation_code')}
        autoCapitalize="none"
        autoCorrect={false}
        onSubmitEditing={code ? join : undefined}
        style={[styles.field, { backgroundColor: theme.surface }]}
      />
      {lock && (
        <Text size={13} color={theme.danger} {...announced} style={styles.error}>
          {lock}
        </Text>
      )}
      <Button
        onPress={join}
        busy={busy}
        disabled={!code}
        elementId="memberManagement_applyJoin_100001"
        style={styles.join}
      >
        {t('joinFamily:home_manage_join_home_join_button')}
      </Button>
    </Screen>
  );
}

/** A field that cuts by itself would count what was copied before the code, and take the end of a long one. */
const codeIn = (text: string) => westernDigits(asSeen(text)).trimStart().slice(0, 32);

const styles = StyleSheet.create({
  field: { minHeight: 50, marginHorizontal: pageMargin, borderRadius: 10 },
  error: { marginHorizontal: pageMargin + 4, marginTop: 10, lineHeight: 19 },
  join: { margin: pageMargin, marginTop: 24 },
});
