import { Linking, StyleSheet } from 'react-native';
import { host, type SharedPage } from '../../core/bridge/operations';
import { ActionCard } from '../../core/ui/ActionSheet';
import { present } from '../../core/ui/present';
import { toast } from '../../core/ui/toast';
import { type ControlButton, ControlButtons } from './ControlButtons';
import { t } from './texts';

const chatApp = 'weixin://';

async function send(page: SharedPage, hand: typeof host.sendToFriend) {
  if (!(await Linking.canOpenURL(chatApp).catch(() => false))) toast.info(t('share_no_app'), 3);
  else await hand(page).catch(() => toast.fail(t('common_refused')));
}

export const ShareSheet = {
  /** Offers to send a page to a friend or to post it. The sheet stays open, so that both can be done. */
  show(page: SharedPage) {
    const buttons: ControlButton[] = [
      { name: t('share_to_friend'), icon: 'message', onPress: () => send(page, host.sendToFriend) },
      { name: t('share_to_timeline'), icon: 'picture', onPress: () => send(page, host.postToTimeline) },
    ];
    present((sheet) => (
      <ActionCard {...sheet} title={page.title} cancelText={t('common_close')}>
        <ControlButtons buttons={buttons} style={styles.targets} />
      </ActionCard>
    ));
  },
};

const styles = StyleSheet.create({ targets: { paddingHorizontal: 24, paddingBottom: 24 } });
