import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gradient } from '../../core/ui/Gradient';
import { Icon } from '../../core/ui/Icon';
import { SwipeRow } from '../../core/ui/SwipeRow';
import { Text } from '../../core/ui/Text';
import { Touchable } from '../../core/ui/Touchable';
import { useTheme } from '../../core/ui/theme';
import { GlyphPicture } from '../../device/components/GlyphPicture';
import type { Share } from './records';
import { useTexts } from './texts';

interface SharedUserRowProps {
  share: Share;
  /** Has access only as long as the device has its plan. */
  needsPlan: boolean;
  /** Without it there is nothing to see yet: the person has not accepted. */
  onPress?: () => void;
  onRemove: () => void;
  /** The first and the last row round off the list. */
  style?: StyleProp<ViewStyle>;
}

export function SharedUserRow({ share, needsPlan, onPress, onRemove, style }: SharedUserRowProps) {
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
      <Touchable
        onPress={onPress}
        elementId="deviceshareTQ_setPermissions_101003"
        style={[styles.row, { backgroundColor: theme.surface }]}
      >
        <GlyphPicture name="memberDefaultIcon" glyph="person" size={40} round />
        <View style={styles.words}>
          <Text numberOfLines={2}>{share.account}</Text>
          {state && (
            <Text size={12} color={theme.subText} style={[styles.state, { backgroundColor: theme.field }]}>
              {state}
            </Text>
          )}
        </View>
        {needsPlan && <PlanMark />}
        {onPress && <Icon name="next" color={theme.placeholder} />}
      </Touchable>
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
  row: { minHeight: 70, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  words: { flex: 1, alignItems: 'flex-start', gap: 5 },
  state: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 8, overflow: 'hidden' },
  plan: { borderRadius: 9, paddingHorizontal: 8, paddingVertical: 2 },
  planWord: { fontStyle: 'italic' },
});
