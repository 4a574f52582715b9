import { StyleSheet, View } from 'react-native';
import { useLoad } from '../../../core/screen/useLoad';
import { PageTitle } from '../../../core/ui/PageTitle';
import { colors } from '../../../service/colors';
import { Screen } from '../../../service/components/Screen';
import { SettingsRow } from '../../../service/components/SettingsRow';
import { useTexts } from '../../../service/texts';
import { useStay } from '../../../service/useStay';
import { aiTypes, knownAiTypes } from '../../plans/aiTypes';
import { useCamera } from '../../plans/useCamera';
import { AiSwitch } from '../AiSwitch';
import { switchesApi } from '../switchesApi';
import { InspectionSettings } from './InspectionSettings';
import { StorageRow } from './StorageRow';

/** What the cloud may do for a camera. */
export function ProtectSetting() {
  const t = useTexts();
  const camera = useCamera();
  const { answer, failed, reason, reload } = useLoad(() => switchesApi.getSwitches(camera));
  useStay('vSetting');
  const ai = knownAiTypes(answer?.ai ?? [], ({ name }) => name);
  return (
    <Screen
      titleFadesIn
      header={{ title: t('button.setting') }}
      loading={!answer && !failed}
      failed={!answer && failed}
      reason={reason}
      onRetry={reload}
    >
      {answer && (
        <>
          <PageTitle>{t('button.setting')}</PageTitle>
          <StorageRow camera={camera} on={answer.keepsRecordings} hasAi={ai.length > 0} reload={reload} />
          {ai.length > 0 && (
            <View style={styles.card}>
              <SettingsRow
                icon="ai"
                title={t('service.ai.detection')}
                subtitle={t('switch.ai.tip')}
                noArrow
                noDivider
                gray={!answer.keepsRecordings}
              />
              <View style={styles.tiles}>
                {ai.map(({ entry, ...type }) => (
                  <AiSwitch
                    key={type.name}
                    camera={camera}
                    type={type}
                    on={entry.on}
                    disabled={!answer.keepsRecordings}
                    reload={reload}
                    elementId={`QuvoProtectSetting_AI_458a46_${aiTypes.findIndex(({ name }) => name === type.name)}`}
                  />
                ))}
              </View>
            </View>
          )}
          {answer.inspection && (
            <InspectionSettings camera={camera} switches={answer.inspection} reload={reload} />
          )}
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 12, backgroundColor: colors.white },
  tiles: { flexDirection: 'row', gap: 8, paddingHorizontal: 20, paddingBottom: 20 },
});
