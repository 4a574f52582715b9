import { Keyboard } from 'react-native';
import { useTask } from '../../core/screen/useTask';
import { appStore } from '../../core/shell/deviceApp';
import { PageTitle } from '../../core/ui/PageTitle';
import { AccountForm } from '../../device/accounts/AccountForm';
import { looksLikeAccount } from '../../device/accounts/account';
import { useAccountEntry } from '../../device/accounts/useAccountEntry';
import { Screen } from '../../device/components/Screen';
import { tell, tellFailure } from '../../device/failures';
import { useNavigation, useParams } from './routes';
import { shareApi } from './shareApi';
import { useTexts } from './texts';

/** Finds the person to share with, and says no before there is anything to save. */
export function EnterAccount() {
  const t = useTexts();
  const { navigate, isFocused } = useNavigation();
  const { shares, areaCode: picked } = useParams<'EnterAccount'>();
  const usual = appStore.useStore(({ app }) => app.areaCode || '855');
  const areaCode = picked ?? usual;
  const entry = useAccountEntry();
  const { busy, ask } = useTask();

  async function find() {
    const account = { account: entry.account, accountType: entry.type, areaCode };
    const { userId, userStatus } = (await shareApi.findAccount(account)) ?? {};
    if (!isFocused()) return;
    if (userStatus && String(userStatus) !== '0') {
      entry.change('');
      return tell(t('device_settings_share_not_to_self'));
    }
    if (!userId) return tell(t('share:userNotExist'));
    if (!shares) return navigate('SelectDevices', { account });
    const known = shares.some((share) => String(share.userId) === String(userId));
    if (known) return tell(t('deviceshare_interaccount_already_shared'));
    navigate('SharePermissions', { purpose: 'addShare', account, userId });
  }

  function next() {
    Keyboard.dismiss();
    if (looksLikeAccount(entry.type, entry.account)) return ask(find, tellFailure);
    tell(t(entry.type === 'phone' ? 'share:wrongPhone' : 'share:wrongEmail'));
  }

  return (
    <Screen loading={busy} scrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}>
      <PageTitle>{t('device_settings_share_list_title')}</PageTitle>
      <AccountForm
        entry={entry}
        areaCode={areaCode}
        onPickArea={() => navigate('SelectArea', { areaCode })}
        onNext={next}
        texts={{
          phone: t('share:phone'),
          email: t('share:email'),
          next: t('common_next'),
          usePhone: t('device_setting_share_device_share_with_phone'),
          useEmail: t('device_setting_share_device_share_with_email'),
        }}
        elementIds={{
          area: 'deviceshareTQ_toSelectArea_10001',
          type: 'deviceshareTQ_toSelectArea_10002',
          next: 'deviceshareTQ_addUser_101005',
        }}
      />
    </Screen>
  );
}
