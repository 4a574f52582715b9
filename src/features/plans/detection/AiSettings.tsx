import { StyleSheet, View } from 'react-native';
import { colors } from '../../../service/colors';
import { SettingsRow } from '../../../service/components/SettingsRow';
import { say } from '../words';
import { AiSwitches, type AiSwitchesProps } from './AiSwitches';
import { knownSwitches } from './aiTypes';

/** What the cloud looks for, among the other settings of a camera. */
export function AiSettings(ai: AiSwitchesProps) {
  const switches = ai.settings.answer;
  if (knownSwitches(switches?.ai).length === 0) return null;
  return (
    <View style={styles.card}>
      <SettingsRow
        icon="ai"
        title={say('detection')}
        subtitle={say('detects')}
        noDivider
        gray={!switches?.keeps}
      />
      <View style={styles.tiles}>
        <AiSwitches {...ai} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 12, backgroundColor: colors.white },
  tiles: { paddingHorizontal: 20, paddingBottom: 20 },
});
