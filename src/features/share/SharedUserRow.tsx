import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AccountText } from '../../core/ui/AccountText';
import { Gradient } from '../../core/ui/Gradient';
import { SwipeRow } from '../../core/ui/SwipeRow';
import { Text } from '../../core/ui/Text';
import { useTheme } from '../../core/ui/theme';
import { GlyphPicture } from '../../device/components/GlyphPicture';
import { ListItem } from '../../device/components/ListItem';
import type { Share } from './records';
import { useTexts } from './texts';

interface SharedUserRowProps {
  share: Share;
  /** Has access only as long as the device has its plan. */
  needsPlan: boolean;
  /** Without it there is nothing to see yet: the person has not accepted. */
  onPress?: () => void;
  onRemove: () => void;
  last: boolean;
  /** The first and the last row round off the list. */
  style?: StyleProp<ViewStyle>;
}

export function SharedUserRow({ share, needsPlan, onPress, onRemove, last, style }: SharedUserRowProps) {
  const t = useTexts();
  const theme = useTheme();
  const state = {
    registered: undefined,
    unregistered: t('deviceshare_inviting'),
    waiting: t('device_setting_share_users_waiting'),
  }[share.accountStatus];
  return (
    <SwipeRow
      action={t('deviceshare_common_remove')}
      onAction={onRemove}
      width={75}
      elementId="deviceshareTQ_Delet_101004"
      style={style}
    >
      <ListItem
        picture={<GlyphPicture name="memberDefaultIcon" glyph="person" size={40} round />}
        extra={needsPlan && <PlanMark />}
        onPress={onPress}
        noArrow={!onPress}
        noDivider={last}
        elementId="deviceshareTQ_setPermissions_101003"
      >
        <AccountText>{share.account}</AccountText>
        {state && (
          <Text size={12} color={theme.subText} style={[styles.state, { backgroundColor: theme.field }]}>
            {state}
          </Text>
        )}
      </ListItem>
    </SwipeRow>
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
  state: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 8,
    overflow: 'hidden',
  },
  plan: { borderRadius: 9, paddingHorizontal: 8, paddingVertical: 2 },
  planWord: { fontStyle: 'italic' },
});
