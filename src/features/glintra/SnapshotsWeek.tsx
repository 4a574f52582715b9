import { StyleSheet, View } from 'react-native';
import { sendScreenView } from '../../core/reports/analytics';
import { useLoad } from '../../core/screen/useLoad';
import { Screen } from '../../service/components/Screen';
import { DetectionWeek } from '../plans/detection/DetectionWeek';
import { useCamera } from '../plans/useCamera';
import { snapshotsApi } from './snapshotsApi';
import { useTexts } from './texts';
import { WeekFigures } from './WeekFigures';

/** The snapshots of the last seven days, and what the AI has found on them. */
export function SnapshotsWeek() {
  const t = useTexts();
  const camera = useCamera();
  const week = useLoad(async () => {
    const week = await snapshotsApi.getWeek(camera);
    sendScreenView({ v_screen_name: 'vDataGlintra' });
    return week;
  });
  const { answer } = week;
  return (
    <Screen title={t('glintra_management_event_cloud_picture')} shows={week}>
      {answer && (
        <View style={styles.cards}>
          <WeekFigures week={answer} />
          <DetectionWeek
            title={t('glintra_management_tagged_event_cloud_picture')}
            total={answer.total}
            days={answer.days}
          />
        </View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ cards: { gap: 12, paddingBottom: 32 } });
