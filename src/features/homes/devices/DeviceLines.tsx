import { StyleSheet, View } from 'react-native';
import type { GlyphName } from '../../../core/ui/glyphs';
import { Icon } from '../../../core/ui/Icon';
import { Text } from '../../../core/ui/Text';
import { useTheme } from '../../../core/ui/theme';
import type { HomeDevice } from '../records';
import { roomText } from '../rooms/roomText';
import { useTexts } from '../texts';

/** Whose a device is, where it stands, and whether it belongs to a group. */
export function DeviceLines({ device, withRoom = false }: { device: HomeDevice; withRoom?: boolean }) {
  const t = useTexts();
  const { ownerNickname, roomName, groupControlFlg } = device;
  return (
    <>
      {ownerNickname ? (
        <Line glyph="share">{t('share:sharedBy', { name: ownerNickname })}</Line>
      ) : (
        withRoom && roomName && <Line glyph="room">{roomText(roomName)}</Line>
      )}
      {String(groupControlFlg) === '1' && (
        <Line glyph="group">{t('familyManagement:smart_rules_group_control')}</Line>
      )}
    </>
  );
}

function Line({ glyph, children }: { glyph: GlyphName; children: string }) {
  const { subText } = useTheme();
  return (
    <View style={styles.line}>
      <Icon name={glyph} size={14} color={subText} />
      <Text size={12} dim style={styles.words}>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  words: { flexShrink: 1 },
});
