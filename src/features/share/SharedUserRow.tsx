/*
 * Draws one person a device is shared with as a PersonRow, adding a text for the account status
 * and, where access hangs on the device's plan, a small gradient badge as the row's child. What
 * pressing and removing do is left to the caller.
 */
import { StyleSheet } from 'react-native';
import { Gradient } from '../../core/ui/Gradient';
import { Text } from '../../core/ui/Text';
import { PersonRow } from '../../device/shares/PersonRow';
import type { Share } from '../../device/shares/share';
import { useTexts } from './texts';

interface SharedUserRowProps {
  share: Share;
  /** Has access only as long as the device has its plan. */
  needsPlan: boolean;
  /** Without it there is nothing to see yet: the person has not accepted. */
  onPress?: () => void;
  onRemove: () => void;
}

/**
 * The rest props carry onPress and onRemove on unchanged, so a missing onPress stays missing in
 * PersonRow.
 */
export function SharedUserRow({ share, needsPlan, ...row }: SharedUserRowProps) {
  const t = useTexts();
  // A registered person gets undefined, and with it no state text; the other two statuses read as
  // inviting or waiting.
  const state = {
    registered: undefined,
    unregistered: t('deviceshare_inviting'),
    waiting: t('device_setting_share_users_waiting'),
  }[share.accountStatus];
  return (
    <PersonRow
      {...row}
      account={share.account}
      state={state}
      remove={t('deviceshare_common_remove')}
      elementIds={{ row: 'deviceshareTQ_setPermissions_101003', remove: 'deviceshareTQ_Delet_101004' }}
    >
      {needsPlan && <PlanMark />}
    </PersonRow>
  );
}

function PlanMark() {
  return (
    <Gradient across colors={['#fff1d6', '#ffdca8']} style={styles.plan}>
      <Text size={11} bold color="#8a5200" style={styles.planWord}>
        Protect
      </Text>
    </Gradient>
  );
}

const styles = StyleSheet.create({
  plan: { borderRadius: 9, paddingHorizontal: 8, paddingVertical: 2 },
  planWord: { fontStyle: 'italic' },
});
