import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Badge } from '../../../../core/ui/Badge';
import { Chevron } from '../../../../core/ui/Chevron';
import { fontScale } from '../../../../core/ui/fontSize';
import { Text } from '../../../../core/ui/Text';
import { useTheme } from '../../../../core/ui/theme';
import { GlyphPicture } from '../../../../device/components/GlyphPicture';
import { colorOf, groundOf } from '../../colors';
import { Spot } from '../../page/Spot';
import { type NodeProps, useNode } from '../../page/useNode';
import { isGuest, isOnline, useDevice } from '../../panel';
import { useTexts } from '../../texts';

interface DeviceHeadProps {
  cell: NodeProps;
  name: string;
  /** Where the device is somebody else's. */
  owner?: { name?: string; picture?: string };
  version?: string;
  /** Newer firmware waits for the user. */
  isNew: boolean;
  isPale?: boolean;
  onPress?: () => void;
  /** Stands before the arrow. */
  children?: ReactNode;
}

/** The device at a glance: picture, name, and how it is doing. */
export function DeviceHead({
  cell,
  name,
  owner,
  version,
  isNew,
  isPale = false,
  onPress,
  children,
}: DeviceHeadProps) {
  const t = useTexts();
  const theme = useTheme();
  const device = useDevice();
  const { settings, spot } = useNode(cell);
  const small = { size: 12, color: theme.subText, numberOfLines: 1, style: styles.small };
  return (
    <Spot {...spot} onPress={onPress} style={[styles.row, groundOf(settings), isPale && styles.pale]}>
      <GlyphPicture uri={device.productIcon} glyph="power" size={60} />
      <View style={styles.words}>
        <Text size={20} bold color={colorOf(settings.textColor)} numberOfLines={Math.ceil(fontScale())}>
          {name}
        </Text>
        <View style={styles.line}>
          {!isOnline(device) && <Badge fill={theme.text} text={t('panel:offline')} />}
          {isNew && <Badge fill={theme.danger} text={t('panel:newVersion')} />}
          {isGuest(device) ? (
            owner && (
              <>
                <GlyphPicture uri={owner.picture} glyph="person" size={20} round />
                <Text {...small}>{t('share:sharedBy', { name: owner.name ?? '' })}</Text>
              </>
            )
          ) : (
            <Text {...small}>{version}</Text>
          )}
        </View>
      </View>
      {isNew && <Badge dot style={styles.news} />}
      {children}
      {onPress && <Chevron />}
    </Spot>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: 16 },
  pale: { opacity: 0.6 },
  words: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  news: { alignSelf: 'center' },
  small: { flexShrink: 1 },
});
