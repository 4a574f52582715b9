import { StyleSheet, View } from 'react-native';
import { copyText } from '../../../core/phone/clipboard';
import { sendText } from '../../../core/phone/sendText';
import { Icon } from '../../../core/ui/Icon';
import { type Presented, present } from '../../../core/ui/present';
import { Text } from '../../../core/ui/Text';
import { Touchable } from '../../../core/ui/Touchable';
import { useTheme } from '../../../core/ui/theme';
import { Button } from '../../../device/components/Button';
import { Popup } from '../../../device/components/Popup';
import { tell } from '../../../device/failures';
import { useTexts } from '../texts';

interface Invitation {
  /** What the invited read. Without it only accounts can be invited. */
  text?: string;
  onByAccount: () => void;
}

/** Offers the ways in which somebody can be invited to a home. */
export const offerInvitation = (invitation: Invitation) =>
  present((sheet) => <InviteSheet {...invitation} {...sheet} />);

function InviteSheet({ text, onByAccount, ...sheet }: Invitation & Presented) {
  const t = useTexts();
  const theme = useTheme();

  /** Closes the sheet once the invitation is on its way. */
  const pass = (on: (text: string) => unknown) => async () => {
    try {
      if (!text) throw new Error('There is no invitation');
      await on(text);
      sheet.onClose();
    } catch {
      tell(t('share:inviteFailed'));
    }
  };

  const ways = [
    {
      glyph: 'person',
      label: t('share:homeDetailsInviteMemberWithAccount'),
      elementId: 'familyManagement_accountShare_100017',
      onPress() {
        sheet.onClose();
        onByAccount();
      },
    },
    {
      glyph: 'share',
      label: t('familyManagement:home_details_home_member_invite_share'),
      elementId: 'familyManagement_share_100014',
      onPress: pass(sendText),
    },
    {
      glyph: 'copy',
      label: t('familyManagement:home_details_home_member_copy_link'),
      elementId: 'familyManagement_copyLink_100015',
      onPress: pass((text) => {
        copyText(text);
        tell(t('familyManagement:home_manage_join_home_copy_suc_toast'));
      }),
    },
  ] as const;

  return (
    <Popup {...sheet} maskCloses title={t('familyManagement:home_details_home_member_invite_with')}>
      <Text size={13} align="center" dim style={styles.tip}>
        {t('familyManagement:home_details_home_member_invite_tips')}
      </Text>
      <View style={styles.ways}>
        {ways.map(({ glyph, label, ...way }) => (
          <Touchable key={glyph} {...way} style={styles.way}>
            <View style={[styles.disc, { backgroundColor: theme.field }]}>
              <Icon name={glyph} size={26} color={theme.primary} />
            </View>
            <Text size={13} align="center">
              {label}
            </Text>
          </Touchable>
        ))}
      </View>
      <Button
        type="border"
        onPress={sheet.onClose}
        elementId="familyManagement_shareCancel_100016"
        style={styles.cancel}
      >
        {t('component:cancel')}
      </Button>
    </Popup>
  );
}

const styles = StyleSheet.create({
  tip: { lineHeight: 19, paddingHorizontal: 24 },
  ways: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 28,
  },
  way: { flex: 1, maxWidth: 110, alignItems: 'center', gap: 8 },
  disc: { width: 56, height: 56, borderRadius: 28, alignItems: 'center', justifyContent: 'center' },
  cancel: { marginHorizontal: 20, marginBottom: 20 },
});
