import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { fontScale } from '../../../../core/ui/fontSize';
import { Text } from '../../../../core/ui/Text';
import { useTheme } from '../../../../core/ui/theme';
import { Badge } from '../../../../device/components/Badge';
import { GlyphPicture } from '../../../../device/components/GlyphPicture';
import { hasNewFirmware, isGuest, isOnline, useDevice } from '../../panel';
import { useTexts } from '../../texts';
import { StateTag } from './StateTag';

interface DeviceHeadProps {
  name: string;
  color?: string;
  /** Where the device is somebody else's. */
  owner?: { name?: string; picture?: string };
  version?: string;
  /** Stands at the end. */
  children?: ReactNode;
}

/** The device at a glance: picture, name, and how it is doing. */
export function DeviceHead({ name, color, owner, version, children }: DeviceHeadProps) {
  const t = useTexts();
  const theme = useTheme();
  const device = useDevice();
  const isNew = hasNewFirmware(device);
  const small = { size: 12, color: theme.subText, numberOfLines: 1, style: styles.small };
  return (
    <>
      <GlyphPicture uri={device.productIcon} glyph="power" size={60} />
      <View style={styles.words}>
        <Text size={20} bold color={color} numberOfLines={Math.ceil(fontScale())}>
          {name}
        </Text>
        <View style={styles.line}>
          {!isOnline(device) && <StateTag color={theme.text}>{t('panel:offline')}</StateTag>}
          {isNew && <StateTag color={theme.danger}>{t('panel:newVersion')}</StateTag>}
          {isGuest(device) ? (
            owner && (
              <>
                <GlyphPicture uri={owner.picture} glyph="person" size={20} round />
                <Text {...small}>{t('panel:sharedBy', { name: owner.name ?? '' })}</Text>
              </>
            )
          ) : (
            <Text {...small}>{version}</Text>
          )}
        </View>
      </View>
      {isNew && <Badge dot style={styles.news} />}
      {children}
    </>
  );
}

const styles = StyleSheet.create({
  words: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  news: { alignSelf: 'center' },
  small: { flexShrink: 1 },
});
