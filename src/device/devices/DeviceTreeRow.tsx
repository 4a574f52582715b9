import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { record } from '../../core/shell/record';
import { Icon } from '../../core/ui/Icon';
import { Text } from '../../core/ui/Text';
import { Touchable } from '../../core/ui/Touchable';
import { useTheme } from '../../core/ui/theme';
import { GlyphPicture } from '../components/GlyphPicture';
import { Tick } from '../components/Tick';
import { useTexts } from '../texts';
import { glyphOf, isOffline, nameOf, type TreeDevice } from './deviceTree';

export interface DeviceTreeRowProps {
  device: TreeDevice;
  /** What unfolds under the device. */
  parts?: TreeDevice[];
  /** Where devices are chosen: whether this one is, or cannot be. */
  choice?: 'chosen' | 'free' | 'closed';
  onPress?: () => void;
  elementId?: string;
  foldId?: string;
  /** More about the device, under its name. */
  children?: ReactNode;
  noDivider?: boolean;
}

/** A device in a list, with its channels and accessories folded away. */
export function DeviceTreeRow({
  device,
  parts = [],
  choice,
  onPress,
  elementId,
  foldId,
  children,
  noDivider = false,
}: DeviceTreeRowProps) {
  const theme = useTheme();
  const t = useTexts();
  const [unfolded, setUnfolded] = useState(false);
  const closed = choice === 'closed';
  return (
    <View style={[!noDivider && styles.divided, { borderColor: theme.line }]}>
      <Touchable
        role={choice && 'checkbox'}
        aria-checked={choice === 'chosen'}
        label={choice && nameOf(device)}
        disabled={closed}
        onPress={choice && onPress}
        elementId={elementId}
        style={styles.row}
      >
        {choice && <Tick chosen={choice === 'chosen'} style={closed && styles.closed} />}
        {parts.length > 0 && (
          <Touchable
            onPress={() => setUnfolded(!unfolded)}
            label={nameOf(device)}
            aria-expanded={unfolded}
            elementId={foldId}
            hitSlop={12}
          >
            <Icon name={unfolded ? 'up' : 'down'} size={18} color={theme.primary} />
          </Touchable>
        )}
        <GlyphPicture
          uri={device.icon}
          name={record().brand ? 'mobileCommonPicNodevice' : 'commonPicDevicedefault80'}
          glyph={glyphOf(device)}
          size={40}
          style={closed && styles.closed}
        />
        <View style={styles.words}>
          <Text size={15} numberOfLines={1} color={closed ? theme.placeholder : undefined}>
            {nameOf(device)}
          </Text>
          {isOffline(device) && (
            <Text size={11} color={theme.subText} style={[styles.offline, { backgroundColor: theme.field }]}>
              {t('help:offlineTip')}
            </Text>
          )}
          {children}
        </View>
      </Touchable>
      {unfolded && (
        <View style={[styles.parts, choice && styles.besideMarks]}>
          {parts.map((part, index) => (
            <DeviceTreeRow
              key={[part.channelId, part.apId, nameOf(part)].join()}
              device={part}
              noDivider={index === parts.length - 1}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  divided: { borderBottomWidth: 0.5 },
  row: { minHeight: 72, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  closed: { opacity: 0.5 },
  words: { flex: 1, alignItems: 'flex-start', gap: 4 },
  offline: { borderRadius: 7, paddingHorizontal: 7, paddingVertical: 1, overflow: 'hidden' },
  parts: { paddingStart: 30 },
  besideMarks: { paddingStart: 63 },
});
