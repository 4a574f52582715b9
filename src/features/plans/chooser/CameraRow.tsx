import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Chevron } from '../../../core/ui/Chevron';
import { Icon } from '../../../core/ui/Icon';
import { Text } from '../../../core/ui/Text';
import { Touchable } from '../../../core/ui/Touchable';
import { colors } from '../../../service/colors';
import { t } from '../../../service/texts';
import { CameraPicture } from '../CameraPicture';
import type { FoldedCamera } from '../cameras';
import type { PlanCamera } from '../records';

interface CameraRowProps {
  camera: FoldedCamera;
  /** Why it can't be chosen, or what else is to be known of it. */
  note?: string;
  /** Without it there is nothing to choose. */
  checked?: boolean;
  disabled?: boolean;
  /** It gets the camera, so that one function serves every row and a long list redraws only what has changed. */
  onPress?: (camera: FoldedCamera) => void;
  elementId?: string;
}

/** A camera of a plan, or for one. Each of its lenses has a name. */
export const CameraRow = memo(function CameraRow({
  camera,
  note,
  checked,
  disabled = false,
  onPress,
  elementId,
}: CameraRowProps) {
  const { deviceName = '', deviceModelPic, multiViewChannelList = [] } = camera;
  const isChoice = checked !== undefined;
  return (
    <Touchable
      role={isChoice ? 'checkbox' : undefined}
      aria-checked={checked}
      disabled={disabled}
      // Cameras are ticked quickly, and none of that is a double press.
      throttle={isChoice ? false : undefined}
      onPress={onPress && (() => onPress(camera))}
      elementId={elementId}
      style={styles.row}
    >
      {isChoice && (
        <Icon name={checked ? 'checked' : 'unchecked'} size={22} style={disabled && styles.disabled} />
      )}
      <View style={[styles.camera, disabled && styles.disabled]}>
        <CameraPicture uri={deviceModelPic} />
        <View style={styles.words}>
          <Text size={15} numberOfLines={2}>
            {deviceName}
          </Text>
          {multiViewChannelList.length > 0 && (
            <View style={styles.lenses}>
              {multiViewChannelList.map((lens, index) => (
                <Text key={lens.channelId} size={12} color={colors.tip} style={styles.lens}>
                  {lensName(lens, index)}
                </Text>
              ))}
            </View>
          )}
          {note && (
            <Text size={12} dim style={styles.note}>
              {note}
            </Text>
          )}
        </View>
      </View>
      {!isChoice && onPress && <Chevron />}
    </Touchable>
  );
});

/** By their channels. */
const kinds = [
  'device_setting_intelligent_protection_ptz',
  'device_setting_intelligent_protection_fixed',
] as const;

function lensName({ channelName, channelId }: PlanCamera, index: number) {
  const kind = kinds[Number(channelId)];
  return channelName || (kind ? t(kind) : String(index + 1));
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 72,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  camera: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  disabled: { opacity: 0.45 },
  words: { flex: 1, gap: 4 },
  lenses: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  lens: {
    overflow: 'hidden',
    borderRadius: 4,
    paddingHorizontal: 6,
    paddingVertical: 2,
    backgroundColor: colors.tertiaryBg,
  },
  note: { lineHeight: 16 },
});
