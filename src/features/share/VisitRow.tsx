/*
 * Shows one visitor with the number of shared devices and either a running countdown or the note
 * that the invitation is not yet accepted.
 */
import { useCountDown } from '../../core/screen/useCountDown';
import { Text } from '../../core/ui/Text';
import { GlyphPicture } from '../../device/components/GlyphPicture';
import { ListItem } from '../../device/components/ListItem';
import type { TemporaryShare } from './records';
import { remainingTime } from './remainingTime';
import { useTexts } from './texts';

/** Somebody who may use devices for a few minutes, with the time that they still have. */
export function VisitRow({
  share,
  onPress,
  onOver,
}: {
  /**
   * endsAt, not status, decides between countdown and waiting. An empty nickname gives way to the
   * account, just as a missing one does.
   */
  share: TemporaryShare;
  onPress: () => void;
  onOver: () => void;
}) {
  const t = useTexts();
  // Called even without endsAt, because hooks must run on each render; the time is then not shown.
  const time = useCountDown(share.endsAt, remainingTime, onOver);
  return (
    <ListItem
      picture={<GlyphPicture uri={share.userIcon} name="memberDefaultIcon" glyph="person" size={40} round />}
      subtitle={
        share.endsAt !== undefined
          ? t('user_tool_temporary_share_countdown', { time })
          : t('device_setting_share_users_waiting')
      }
      extra={share.sharedDeviceCount}
      onPress={onPress}
      elementId="temporaryShare_goSharedUserInfo_100001"
    >
      <Text numberOfLines={1}>{share.nickname || share.account}</Text>
    </ListItem>
  );
}
