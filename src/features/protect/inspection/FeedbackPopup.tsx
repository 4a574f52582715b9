/*
 * Asks which findings of an inspection are wrong and sends the ticked ones to the analytics and to
 * the cloud. askFeedback presents the popup, which lists what foundIn returns for the run and
 * keeps the ticks until they are sent. After a successful write it thanks the user, closes itself
 * and calls onSent, so the page behind can read its data again.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { sendFeedBack } from '../../../core/reports/analytics';
import { useTask } from '../../../core/screen/useTask';
import { Checkbox } from '../../../core/ui/Checkbox';
import { type Presented, present } from '../../../core/ui/present';
import { Text } from '../../../core/ui/Text';
import { toast } from '../../../core/ui/toast';
import { colors } from '../../../service/colors';
import { Button } from '../../../service/components/Button';
import { Popup } from '../../../service/components/Popup';
import { tellFailure } from '../../../service/failures';
import { useTexts } from '../../../service/texts';
import { inspectionApi } from './inspectionApi';
import type { Run } from './records';
import { foundIn } from './runReport';

interface Feedback {
  run: Run;
  /** What the names of its elements begin with in the host's analytics. */
  idPrefix: string;
  /**
   * Called only after the cloud has taken the feedback, not when the user closes the popup.
   */
  onSent: () => void;
}

/** Lets the user say which findings are wrong. */
export const askFeedback = (feedback: Feedback) =>
  present((popup) => <FeedbackPopup {...popup} {...feedback} />);

function FeedbackPopup({ run, idPrefix, onSent, ...popup }: Presented & Feedback) {
  const t = useTexts();
  // Holds the types in the order of ticking: ticking a, then b, then clearing a leaves ['b'].
  // While it is empty the button is disabled, so no empty feedback is sent.
  const [ticked, setTicked] = useState<string[]>([]);
  // The name write is used because run is already the inspection here.
  const { busy, run: write } = useTask();

  const send = () =>
    write(async () => {
      // This goes out before the request to the cloud, so it is reported even if that request
      // fails, and again on another try.
      sendFeedBack({
        v_screen_name: 'vDeviceHealthReportDetail',
        v_devicehealth_Inaccurate: ticked.join(','),
      });
      // The feedback is stored under the first report of the run. A failure here skips the steps
      // below: the popup stays open with its ticks, and tellFailure gets the error.
      await inspectionApi.sendFeedback(run.reports[0].id, ticked);
      toast.info(t('inspection.report.feedback.result'));
      popup.onClose();
      onSent();
    }, tellFailure);

  return (
    <Popup
      {...popup}
      title={t('inspection.report.feedback.title')}
      closeId={`${idPrefix}_feedbackClose_458a42`}
      style={styles.popup}
    >
      <Text size={14} color={colors.tip} style={styles.question}>
        {t('inspection.report.feedback.subtitle')}
      </Text>
      <ScrollView showsVerticalScrollIndicator={false} style={styles.options}>
        {foundIn(run).map(({ type, text }, index) => (
          <Checkbox
            key={type}
            checked={ticked.includes(type)}
            onChange={(on) => setTicked(on ? [...ticked, type] : ticked.filter((other) => other !== type))}
            elementId={`${idPrefix}_feedbackCheckbox_458a42_${index}`}
            style={styles.option}
          >
            {t(text)}
          </Checkbox>
        ))}
      </ScrollView>
      <Button
        onPress={send}
        busy={busy}
        disabled={ticked.length === 0}
        elementId={`${idPrefix}_feedbackConfirm_458a42`}
      >
        {t('inspection.report.feedback.commit')}
      </Button>
    </Popup>
  );
}

/**
 * The popup may fill 80% of the height at most. The options shrink and scroll within that, which
 * keeps the button in view below a long list.
 */
const styles = StyleSheet.create({
  popup: { maxHeight: '80%' },
  question: { lineHeight: 20, marginBottom: 8 },
  options: { flexShrink: 1, marginBottom: 16 },
  option: { minHeight: 40 },
});
