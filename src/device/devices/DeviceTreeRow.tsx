import { type ReactNode, use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { record } from '../../core/shell/record';
import { Divider } from '../../core/ui/Divider';
import { Icon, saying } from '../../core/ui/Icon';
import { EndsCard } from '../../core/ui/Rows';
import { Text } from '../../core/ui/Text';
import { Touchable } from '../../core/ui/Touchable';
import { useTheme } from '../../core/ui/theme';
import { GlyphPicture } from '../components/GlyphPicture';
import { Tick } from '../components/Tick';
import { useTexts } from '../texts';
import { glyphOf, isOffline, nameOf, type TreeDevice } from './deviceTree';

interface DeviceTreeRowProps {
  device: TreeDevice;
  /** What unfolds under the device. */
  parts?: TreeDevice[];
  /** Where devices are chosen: whether this one is, or cannot be. */
  choice?: 'chosen' | 'free' | 'closed';
  onPress?: () => void;
  elementId?: string;
  foldId?: string;
  /** Shows whether the device is there by a dot before it, in place of a word under its name. */
  statusDot?: boolean;
  /** What can be done with the device or a part of it, before its picture; 44 points wide. */
  leadOf?: (device: TreeDevice) => ReactNode;
  /** More about the device or a part of it, under its name. */
  linesOf?: (device: TreeDevice) => ReactNode;
  /** What can be done with the device or a part of it, at the end of the row. */
  controlOf?: (device: TreeDevice) => ReactNode;
}

/** A device in a list, with its channels and accessories folded away. */
export function DeviceTreeRow({
  device,
  parts = [],
  choice,
  onPress,
  elementId,
  foldId,
  statusDot,
  leadOf,
  linesOf,
  controlOf,
}: DeviceTreeRowProps) {
  const theme = useTheme();
  const [unfolded, setUnfolded] = useState(false);
  const closed = choice === 'closed';
  const indent = choice ? markWidth : 0;
  const lead = leadOf && styles.afterLead;
  const wordsStart = (leadOf ? leadWidth : indent + margin) + pictureWidth;
  return (
    <View>
      <View style={styles.row}>
        {leadOf?.(device)}
        <Touchable
          role={choice && 'checkbox'}
          aria-checked={choice && choice === 'chosen'}
          disabled={closed}
          onPress={choice && onPress}
          elementId={elementId}
          style={[
            styles.device,
            styles.wide,
            lead,
            parts.length > 0 && styles.beforeFold,
            closed && styles.closed,
          ]}
        >
          {choice && <Tick chosen={choice === 'chosen'} />}
          <DeviceWords device={device} statusDot={statusDot} linesOf={linesOf} />
        </Touchable>
        {parts.length > 0 && (
          <Touchable
            onPress={() => setUnfolded(!unfolded)}
            label={nameOf(device)}
            aria-expanded={unfolded}
            elementId={foldId}
            style={styles.fold}
          >
            <Icon name={unfolded ? 'up' : 'down'} size={18} color={theme.primary} />
          </Touchable>
        )}
        {controlOf?.(device)}
      </View>
      {unfolded && (
        <View style={[styles.parts, { paddingStart: indent }]}>
          {parts.map((part) => (
            <View key={[part.channelId, part.apId, nameOf(part)].join()} style={styles.row}>
              {leadOf?.(part)}
              <View style={[styles.device, styles.wide, lead, styles.part]}>
                <DeviceWords device={part} isPart statusDot={statusDot} linesOf={linesOf} />
              </View>
              {controlOf?.(part)}
            </View>
          ))}
        </View>
      )}
      {!use(EndsCard) && <Divider style={{ marginStart: wordsStart }} />}
    </View>
  );
}

interface DeviceWordsProps extends Pick<DeviceTreeRowProps, 'device' | 'statusDot' | 'linesOf'> {
  isPart?: boolean;
}

function DeviceWords({ device, isPart = false, statusDot = false, linesOf }: DeviceWordsProps) {
  const theme = useTheme();
  const t = useTexts();
  const offline = isOffline(device);
  return (
    <>
      {statusDot && (
        <View
          {...(offline && saying(t('help:offlineTip')))}
          style={[styles.dot, { backgroundColor: offline ? theme.off : theme.success }]}
        />
      )}
      <GlyphPicture
        uri={device.icon}
        name={record().brand ? 'mobileCommonPicNodevice' : 'commonPicDevicedefault80'}
        glyph={glyphOf(device)}
        size={isPart ? 30 : 40}
        style={[isPart && styles.partPicture, statusDot && offline && styles.closed]}
      />
      <View style={styles.words}>
        <Text size={15} color={statusDot && offline ? theme.subText : undefined}>
          {nameOf(device)}
        </Text>
        {offline && !statusDot && (
          <Text size={11} dim style={[styles.offline, { backgroundColor: theme.field }]}>
            {t('help:offlineTip')}
          </Text>
        )}
        {linesOf?.(device)}
      </View>
    </>
  );
}

// The columns of a row: its mark, its picture, its words.
const markWidth = 21 + 12;
const leadWidth = 44;
const margin = 16;
const pictureWidth = 40 + 12;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'stretch' },
  device: {
    minHeight: 70,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: margin,
    paddingVertical: 10,
  },
  wide: { flex: 1 },
  afterLead: { paddingStart: 0 },
  beforeFold: { paddingEnd: 0 },
  part: { minHeight: 50, paddingVertical: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  closed: { opacity: 0.5 },
  words: { flex: 1, alignItems: 'flex-start', gap: 4 },
  offline: { borderRadius: 7, paddingHorizontal: 7, paddingVertical: 1, overflow: 'hidden' },
  fold: { width: 50, alignItems: 'center', justifyContent: 'center' },
  parts: { paddingBottom: 8 },
  partPicture: { marginHorizontal: 5 },
});
