import { StyleSheet, View } from 'react-native';
import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { type Settings, useSetting } from '../../../core/screen/useSetting';
import { tellFailure } from '../../../service/failures';
import { useTexts } from '../../../service/texts';
import { AiTile } from './AiTile';
import { type AiType, knownAiTypes } from './aiTypes';
import type { CameraSwitches, SwitchesApi } from './switches';

export interface AiSwitchesProps {
  api: SwitchesApi;
  camera: DeviceTriple;
  settings: Settings<CameraSwitches>;
  onDone?: () => void;
  idOf: (type: AiType) => string;
  groupId?: string;
}

/** What the cloud looks for in what it keeps of a camera. */
export function AiSwitches(props: AiSwitchesProps) {
  return (
    <View testID="aiswitches" style={styles.tiles}>
      {knownAiTypes(props.settings.answer?.ai).map(({ found, ...type }) => (
        <AiSwitch key={type.name} {...props} type={type} name={found.name} on={found.on} />
      ))}
    </View>
  );
}

function AiSwitch({
  api,
  camera,
  settings,
  onDone,
  idOf,
  groupId,
  type,
  name,
  on,
}: AiSwitchesProps & { type: AiType; name: string; on: boolean }) {
  const t = useTexts();
  const change = useSetting(settings, {
    sets: (next: boolean, { ai }) => ({
      ai: ai.map((other) => (other.name === name ? { name, on: next } : other)),
    }),
    write: async (next) => {
      await api.detect(camera, name, next);
      onDone?.();
    },
    onFailure: (reason) => tellFailure(reason, t('result.failure.setting')),
  });
  return (
    <AiTile
      type={type}
      on={on}
      disabled={!settings.answer?.keeps}
      onChange={change}
      elementId={idOf(type)}
      groupId={groupId}
    />
  );
}

const styles = StyleSheet.create({ tiles: { flexDirection: 'row', gap: 8 } });
