import { useTask } from '../../core/screen/useTask';
import { AccountScreen } from '../../device/accounts/AccountScreen';
import type { Account } from '../../device/accounts/account';
import { tell, tellFailure } from '../../device/failures';
import { useNavigation, useParams } from './routes';
import { shareApi } from './shareApi';
import { useTexts } from './texts';

/** Finds the person to share with, and says no before there is anything to save. */
export function EnterAccount() {
  const t = useTexts();
  const { navigate, isFocused } = useNavigation();
  const { shares } = useParams<'EnterAccount'>();
  const { busy, ask } = useTask();

  async function find(account: Account, clear: () => void) {
    const { userId, userStatus } = (await shareApi.findAccount(account)) ?? {};
    if (!isFocused()) return;
    if (userStatus && String(userStatus) !== '0') {
      clear();
      return tell(t('device_settings_share_not_to_self'));
    }
    if (!userId) return tell(t('share:userNotExist'));
    if (!shares) return navigate('SelectDevices', { account });
    const known = shares.some((share) => String(share.userId) === String(userId));
    if (known) return tell(t('deviceshare_interaccount_already_shared'));
    navigate('SharePermissions', { purpose: 'addShare', account, userId });
  }

  return (
    <AccountScreen
      title={t('device_settings_share_list_title')}
      onNext={(account, clear) => ask(() => find(account, clear), tellFailure)}
      busy={busy}
      toPhone={t('device_setting_share_device_share_with_phone')}
      toEmail={t('device_setting_share_device_share_with_email')}
      elementIds={{
        area: 'deviceshareTQ_toSelectArea_10001',
        pickArea: 'deviceshareTQ_selectAreaCode_10001',
        type: 'deviceshareTQ_toSelectArea_10002',
        next: 'deviceshareTQ_addUser_101005',
      }}
    />
  );
}
