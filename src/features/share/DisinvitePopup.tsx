import { StyleSheet, View } from 'react-native';
import { Text } from '../../core/ui/Text';
import { useTheme } from '../../core/ui/theme';
import { Button } from '../../device/components/Button';
import { Popup } from '../../device/components/Popup';
import { useTexts } from './texts';

interface DisinvitePopupProps {
  visible: boolean;
  onClose: () => void;
  onConfirm: () => void;
}

export function DisinvitePopup({ visible, onClose, onConfirm }: DisinvitePopupProps) {
  const t = useTexts();
  const theme = useTheme();
  return (
    <Popup visible={visible} onClose={onClose} title={t('share_deleteUnregisteredUserTip_component_e5db5d')}>
      <View style={styles.content}>
        <Text size={15} align="center" color={theme.subText} style={styles.text}>
          {t('user_tool_temporary_share_waiting_disinvite_tips')}
        </Text>
        <Button
          color={theme.danger}
          onPress={() => {
            onClose();
            onConfirm();
          }}
          elementId="shareUserInfo_cancelInvite_100002"
        >
          {t('share_cancelInviting_component_e5db5d')}
        </Button>
        <Button type="border" onPress={onClose} elementId="shareUserInfo_closeCancelInviteView_100003">
          {t('common_cancel')}
        </Button>
      </View>
    </Popup>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingBottom: 20, gap: 12 },
  text: { lineHeight: 21, marginBottom: 12 },
});
