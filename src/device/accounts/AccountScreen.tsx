import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { leftToRight } from '../../core/language/leftToRight';
import { appStore } from '../../core/shell/deviceApp';
import { Chevron } from '../../core/ui/Chevron';
import { Divider } from '../../core/ui/Divider';
import { Icon } from '../../core/ui/Icon';
import { Input } from '../../core/ui/Input';
import { PageTitle } from '../../core/ui/PageTitle';
import { Text } from '../../core/ui/Text';
import { Touchable } from '../../core/ui/Touchable';
import { useTheme } from '../../core/ui/theme';
import { pageMargin } from '../../core/ui/window';
import { Button } from '../components/Button';
import { Screen } from '../components/Screen';
import { tell } from '../failures';
import { useTexts } from '../texts';
import { type Account, type AccountType, areaName, looksLikeAccount, readAccount } from './account';
import { useNavigation, useParams } from './routes';
import { usePhoneAccounts } from './usePhoneAccounts';

interface AccountScreenProps {
  title: string;
  note?: string;
  /** Gets an account that can be one. `clear` empties the field for another. */
  onNext: (who: Account, clear: () => void) => unknown;
  busy: boolean;
  /** What leads from one kind of account to the other. */
  toPhone: string;
  toEmail: string;
  elementIds: Record<'area' | 'pickArea' | 'type' | 'next', string>;
}

/** Takes somebody's phone number or e-mail address. */
export function AccountScreen({
  title,
  note,
  onNext,
  busy,
  toPhone,
  toEmail,
  elementIds,
}: AccountScreenProps) {
  const t = useTexts();
  const theme = useTheme();
  const { navigate, setParams } = useNavigation();
  const usualArea = appStore.useStore(({ app }) => app.areaCode || '855');
  const { areaCode = usualArea } = useParams<'EnterAccount'>();
  const supportsPhone = usePhoneAccounts();
  const [chosen, setType] = useState<AccountType>();
  const accountType = chosen ?? (supportsPhone ? 'phone' : 'email');
  const byPhone = accountType === 'phone';
  const [account, setAccount] = useState('');

  /** It stays what it is, also where it turns out later that an account may be a phone number. */
  function take(type: AccountType, text: string) {
    const read = readAccount(type, text);
    setType(type);
    setAccount(read.account);
    if (read.areaCode) setParams({ areaCode: read.areaCode });
  }

  const change = (text: string) => take(accountType, text);

  function next() {
    Keyboard.dismiss();
    if (looksLikeAccount(accountType, account)) onNext({ account, accountType, areaCode }, () => change(''));
    else tell(t(byPhone ? 'share:wrongPhone' : 'share:wrongEmail'));
  }

  return (
    <Screen loading={busy}>
      <PageTitle note={note}>{title}</PageTitle>
      <View style={styles.form}>
        {byPhone && (
          <Touchable
            onPress={() => navigate('SelectArea', { areaCode, elementId: elementIds.pickArea })}
            elementId={elementIds.area}
            style={[styles.field, styles.area, { backgroundColor: theme.surface }]}
          >
            <Text color={theme.primary}>{leftToRight(`+${areaCode}`)}</Text>
            <Text size={15} numberOfLines={1} style={styles.areaName}>
              {areaName(areaCode)}
            </Text>
            <Chevron />
          </Touchable>
        )}
        <Input
          key={accountType}
          autoFocus
          value={account}
          onChangeText={change}
          placeholder={t(byPhone ? 'share:phone' : 'share:email')}
          keyboardType={byPhone ? 'number-pad' : 'email-address'}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="next"
          // An iPhone puts a button over its number pad, in English unless it is told otherwise.
          inputAccessoryViewButtonLabel={t('common_next')}
          onSubmitEditing={account ? next : undefined}
          style={[styles.field, { backgroundColor: theme.surface }]}
        />
        <Button onPress={next} disabled={!account} elementId={elementIds.next} style={styles.next}>
          {t('common_next')}
        </Button>
        {supportsPhone && (
          <Touchable
            onPress={() => take(byPhone ? 'email' : 'phone', account)}
            elementId={elementIds.type}
            style={styles.other}
          >
            <View style={styles.heading}>
              <Divider style={[styles.line, { backgroundColor: theme.off }]} />
              <Text size={13} dim>
                {byPhone ? toEmail : toPhone}
              </Text>
              <Divider style={[styles.line, { backgroundColor: theme.off }]} />
            </View>
            <View style={[styles.type, { backgroundColor: theme.surface }]}>
              <Icon name={byPhone ? 'mail' : 'phone'} size={22} color={theme.primary} />
            </View>
          </Touchable>
        )}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  form: { flexGrow: 1, paddingHorizontal: pageMargin, gap: 12 },
  field: { minHeight: 50, borderRadius: 10, paddingStart: 16 },
  area: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingEnd: 12 },
  areaName: { flex: 1 },
  next: { marginTop: 12, marginBottom: 36 },
  other: { marginTop: 'auto', marginBottom: 40, alignItems: 'center', gap: 18 },
  heading: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1 },
  type: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
});
