import { StyleSheet, View } from 'react-native';
import { host, type SharedPage } from '../../core/bridge/operations';
import { otherApps } from '../../core/phone/otherApps';
import { Icon } from '../../core/ui/Icon';
import { type Presented, present } from '../../core/ui/present';
import { Sheet } from '../../core/ui/Sheet';
import { Text } from '../../core/ui/Text';
import { Touchable } from '../../core/ui/Touchable';
import { useTheme } from '../../core/ui/theme';
import { toast } from '../../core/ui/toast';
import { t, useTexts } from './texts';

export const ShareSheet = {
  /** Offers to send a page to a friend or to post it. The sheet stays open, so that both can be done. */
  show(page: SharedPage) {
    present((sheet) => <Targets {...sheet} page={page} />);
  },
};

const chatApp = 'weixin://';

async function send(page: SharedPage, hand: typeof host.sendToFriend) {
  if (!(await otherApps.canOpen(chatApp).catch(() => false))) toast.info(t('share_no_app'));
  else await hand(page).catch(() => toast.fail(t('common_refused')));
}

function Targets({ page, ...sheet }: Presented & { page: SharedPage }) {
  const theme = useTheme();
  const t = useTexts();
  return (
    <Sheet {...sheet} maskCloses label={page.title}>
      <View style={styles.targets}>
        <Target icon="message" label={t('share_to_friend')} onPress={() => send(page, host.sendToFriend)} />
        <Target
          icon="picture"
          label={t('share_to_timeline')}
          onPress={() => send(page, host.postToTimeline)}
        />
      </View>
      <Touchable onPress={sheet.onClose} style={[styles.close, { borderColor: theme.line }]}>
        <Text align="center">{t('common_close')}</Text>
      </Touchable>
    </Sheet>
  );
}

function Target({ icon, label, onPress }: { icon: string; label: string; onPress: () => void }) {
  const theme = useTheme();
  return (
    <Touchable onPress={onPress} style={styles.target}>
      <View style={[styles.disc, { backgroundColor: theme.field }]}>
        <Icon name={icon} size={26} color={theme.success} />
      </View>
      <Text size={13} align="center">
        {label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  targets: { flexDirection: 'row', justifyContent: 'center', gap: 24, padding: 24 },
  target: { flex: 1, maxWidth: 140, alignItems: 'center', gap: 8 },
  disc: { width: 56, height: 56, borderRadius: 28, alignItems: 'center', justifyContent: 'center' },
  close: { minHeight: 56, justifyContent: 'center', borderTopWidth: 4 },
});
