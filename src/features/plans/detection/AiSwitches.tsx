import { StyleSheet, View } from 'react-native';
import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { type Settings, useSetting } from '../../../core/screen/useSetting';
import { clickProps } from '../../../core/ui/clicks';
import { FitText } from '../../../core/ui/FitText';
import { Icon } from '../../../core/ui/Icon';
import { Image } from '../../../core/ui/Image';
import { Text } from '../../../core/ui/Text';
import { Touchable } from '../../../core/ui/Touchable';
import { colors } from '../../../service/colors';
import { tellFailure } from '../../../service/failures';
import { useTexts } from '../../../service/texts';
import { product } from '../product';
import { type AiType, type KnownSwitch, knownSwitches } from './aiTypes';
import type { CameraSwitches } from './switches';

export interface AiSwitchesProps {
  camera: DeviceTriple;
  settings: Settings<CameraSwitches>;
  onDone?: () => void;
  idOf: (type: AiType) => string | undefined;
  /** How the host's analytics know all switches together. */
  groupId?: string;
}

/** What the cloud looks for in what it keeps of a camera, side by side. */
export function AiSwitches(props: AiSwitchesProps) {
  return (
    <View testID="aiswitches" style={styles.switches}>
      {knownSwitches(props.settings.answer?.ai).map((known) => (
        <AiSwitch key={known.name} {...props} {...known} />
      ))}
    </View>
  );
}

function AiSwitch({
  camera,
  settings,
  onDone,
  idOf,
  groupId,
  type,
  name,
  on,
}: AiSwitchesProps & KnownSwitch) {
  const t = useTexts();
  const text = t(type.text);
  // The cloud finds nothing in recordings that it doesn't keep.
  const isIdle = !settings.answer?.keeps;
  const { failed, reload, onChange } = useSetting(settings, {
    sets: (next: boolean, { ai }) => ({
      ai: ai.map((other) => (other.name === name ? { name, on: next } : other)),
    }),
    write: async (next) => {
      await product().switches.detect(camera, name, next);
      onDone?.();
    },
    onFailure: (reason) => tellFailure(reason, t('result.failure.setting')),
  });
  const isOn = on && !failed;
  return (
    <Touchable
      role={failed ? 'button' : 'checkbox'}
      label={failed ? t('common_named_value', { name: text, value: t('common_tap_to_retry') }) : text}
      aria-checked={failed ? undefined : on}
      disabled={isIdle}
      onPress={() => (failed ? reload() : onChange(!on))}
      elementId={idOf(type)}
      style={[styles.switch, isIdle && styles.idle]}
    >
      <View {...clickProps(groupId)}>
        <Image name={`ai_icon_${type.picture}detection_${isOn ? 's' : 'n'}`} size={56} fallback={null} />
        <View style={styles.mark}>
          {failed ? (
            <Text size={14} dim align="center" style={styles.unknown}>
              --
            </Text>
          ) : (
            <Icon name={on ? 'checked' : 'unchecked'} size={18} />
          )}
        </View>
      </View>
      <FitText
        lines={2}
        size={13}
        smallest={9}
        align="center"
        color={isOn ? colors.text : colors.secondaryTip}
      >
        {text}
      </FitText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  switches: { flexDirection: 'row', gap: 8 },
  switch: { flex: 1, alignItems: 'center', gap: 8, paddingVertical: 4 },
  idle: { opacity: 0.5 },
  unknown: { width: 18, lineHeight: 18 },
  mark: { position: 'absolute', top: -4, end: -4, borderRadius: 9, backgroundColor: colors.white },
});
