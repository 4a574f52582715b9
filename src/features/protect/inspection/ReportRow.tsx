/*
 * Draws one past inspection as a row: a picture on the left, the time and the verdict on the
 * right. The words come from the report's own verdict, while the picture comes from pastOutcomeOf,
 * which puts a cause such as privacy before the verdict. A row can therefore say that something
 * was wrong and show beside it why nothing was seen. Pressing the row opens the detail page, which
 * is given the camera and the time of the report.
 */
import { StyleSheet, View } from 'react-native';
import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { secondsOfDay, timeOfDay } from '../../../core/language/dates';
import { Chevron } from '../../../core/ui/Chevron';
import { FitText } from '../../../core/ui/FitText';
import { Image } from '../../../core/ui/Image';
import { Text } from '../../../core/ui/Text';
import { Touchable } from '../../../core/ui/Touchable';
import { colors } from '../../../service/colors';
import { DevicePicture } from '../../../service/components/DevicePicture';
import { useTexts } from '../../../service/texts';
import { useNavigation } from '../routes';
import { causeLooks, isCause, pastOutcomeOf, verdictLooks } from './causes';
import type { PastReport } from './records';
import { rowHeight } from './reportDays';

interface ReportRowProps {
  report: PastReport;
  camera: DeviceTriple;
  /**
   * Undefined while the list has not read it; it is passed on as it is to the picture.
   */
  cloudKey?: string;
}

/** One inspection of a day, with what it saw or why it saw nothing. */
export function ReportRow(props: ReportRowProps) {
  const t = useTexts();
  const { navigate } = useNavigation();
  const { report, camera } = props;
  const { time, inspectionResult } = report;
  // A verdict that is neither normal nor abnormal is told as abnormal, so an unknown one is not
  // shown as a good result.
  const verdict = verdictLooks[inspectionResult] ?? verdictLooks.abnormal;
  // Without a time there is nothing to tell the detail page which report is meant, so the row then
  // has no press handler and no chevron.
  return (
    <Touchable
      onPress={time ? () => navigate('QuvoReportDetail', { ...camera, time }) : undefined}
      elementId="QuvoReportList_toDetail_458a43"
      style={styles.row}
    >
      <ReportPicture {...props} />
      <View style={styles.words}>
        <Text bold numberOfLines={1}>
          {t('inspection.list.report.subtitle', { time: timeOfDay(time ? secondsOfDay(time) : undefined) })}
        </Text>
        <FitText size={13} color={verdict.color}>
          {t(verdict.text)}
        </FitText>
      </View>
      {time && <Chevron />}
    </Touchable>
  );
}

function ReportPicture({ report, camera: { deviceId }, cloudKey }: ReportRowProps) {
  const t = useTexts();
  const outcome = pastOutcomeOf(report);
  // A cause wins even where the report has a picture address, so the camera's picture appears only
  // for a plain verdict.
  if (report.imgUrl && !isCause(outcome)) {
    return (
      <DevicePicture uri={report.imgUrl} deviceId={deviceId} cloudKey={cloudKey} style={styles.picture} />
    );
  }
  const name = isCause(outcome)
    ? causeLooks[outcome].small
    : outcome === 'normal'
      ? 'list_normal'
      : 'noNormal';
  return (
    <Image name={name} fallback={null} style={styles.picture}>
      {isCause(outcome) && (
        <FitText lines={2} size={10} smallest={8} align="center" color={colors.tip} style={styles.why}>
          {t(causeLooks[outcome].text)}
        </FitText>
      )}
    </Image>
  );
}

/**
 * The row height is shared with reportDays, and the picture's 72 has to fit into it.
 */
const styles = StyleSheet.create({
  row: { height: rowHeight, flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: 16 },
  picture: {
    width: 120,
    height: 72,
    borderRadius: 8,
    overflow: 'hidden',
    justifyContent: 'flex-end',
    backgroundColor: colors.secondaryGray,
  },
  why: { paddingHorizontal: 4, paddingBottom: 4 },
  words: { flex: 1, gap: 6 },
});
