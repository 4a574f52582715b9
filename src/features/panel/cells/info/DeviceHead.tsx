import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Badge } from '../../../../core/ui/Badge';
import { Chevron } from '../../../../core/ui/Chevron';
import { fontScale } from '../../../../core/ui/fontSize';
import { Icon } from '../../../../core/ui/Icon';
import { Text } from '../../../../core/ui/Text';
import { useTheme } from '../../../../core/ui/theme';
import { GlyphPicture } from '../../../../device/components/GlyphPicture';
import { actionOf } from '../../actions';
import { colorOf, groundOf } from '../../colors';
import { Spot } from '../../page/Spot';
import { type NodeProps, useNode } from '../../page/useNode';
import { hasNewFirmware, isGuest, isOnline, useDevice } from '../../panel';
import type { DeviceDetail } from '../../panelApi';
import { useNavigation } from '../../routes';
import { useTexts } from '../../texts';
import { useKnown, valuesStore } from '../../values';

/** The device itself, and the way to all that is known of it. */
export function DeviceInfoCell(cell: NodeProps) {
  const { push } = useNavigation();
  const device = useDevice();
  return (
    <DeviceHead
      cell={cell}
      device={device}
      isNew={hasNewFirmware(device)}
      onPress={() => push('setting', { cell: cell.node.id })}
    />
  );
}

/** The device as it tells of itself. The template says where a press leads. */
export function DeviceHeadCell(cell: NodeProps) {
  const device = useDevice();
  const told = {
    ...device,
    name: useText('deviceName') ?? device.name,
    version: useText('deviceVersion') ?? device.version,
    ownerNickname: useText('shareUser'),
    ownerUserIcon: useText('shareUserAvator'),
  };
  useEffect(() => valuesStore.dispatch.values.read({ services: [{ identifier: 'DeviceInfo' }] }), []);

  return (
    <DeviceHead
      cell={cell}
      device={told}
      isNew={hasNewFirmware(device) && !isGuest(device)}
      isPale={!isOnline(device)}
      onPress={actionOf(cell)}
    >
      <Icon name="qrCode" size={20} />
    </DeviceHead>
  );
}

/** Nothing where the device could not be asked. */
function useText(output: string) {
  const { value } = useKnown(`DeviceInfo.${output}`);
  return value === undefined ? undefined : String(value);
}

interface DeviceHeadProps {
  cell: NodeProps;
  device: DeviceDetail;
  /** Newer firmware waits for the user. */
  isNew: boolean;
  isPale?: boolean;
  onPress?: () => void;
  /** Stands before the arrow. */
  children?: ReactNode;
}

/** The device at a glance: picture, name, and how it is doing. */
function DeviceHead({ cell, device, isNew, isPale, onPress, children }: DeviceHeadProps) {
  const t = useTexts();
  const theme = useTheme();
  const { settings, spot } = useNode(cell);
  const { name, version, ownerNickname, ownerUserIcon } = device;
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
          {isGuest(device) && ownerNickname && (
            <GlyphPicture uri={ownerUserIcon} glyph="person" size={20} round />
          )}
          <Text size={12} dim numberOfLines={1} style={styles.small}>
            {isGuest(device) ? ownerNickname && t('share:sharedBy', { name: ownerNickname }) : version}
          </Text>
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
