/*
 * Wraps the shared confirm dialog around a choice of two. The parent keeps charge of visible, busy
 * and onCancel, which pass straight through; the choice itself lives here and reaches the parent
 * only as the argument of onConfirm.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '../../../core/ui/Checkbox';
import { Text } from '../../../core/ui/Text';
import { ConfirmDialog } from '../../../service/components/ConfirmDialog';
import { useTexts } from '../../../service/texts';

/**
 * Drawn in this order as radio buttons. Since forAll is compared with the state to find the
 * checked one, each value may occur only once.
 */
const choices = [
  {
    forAll: false,
    text: 'inspection.setting.apply.single',
    elementId: 'QuvoInspectDetection_deviceOnly_458a47',
  },
  { forAll: true, text: 'inspection.setting.apply.all', elementId: 'QuvoInspectDetection_deviceALL_458a47' },
] as const;

/** Asks whether the checks are for this camera or for every one that has a plan. */
export function ApplyDialog({
  onConfirm,
  ...dialog
}: {
  visible: boolean;
  busy: boolean;
  onCancel: () => void;
  /**
   * Gets true for every camera with a plan and false for this one alone.
   */
  onConfirm: (forAll: boolean) => void;
}) {
  const t = useTexts();
  // Starts with the narrower choice, so confirming at once touches a single camera. The choice
  // lasts as long as the component stays mounted, even while the dialog is hidden.
  const [forAll, setForAll] = useState(false);
  return (
    <ConfirmDialog
      {...dialog}
      onConfirm={() => onConfirm(forAll)}
      cancelId="QuvoInspectDetection_rightClose_458a47"
      confirmId="QuvoInspectDetection_settingConfirm_3386c9"
      content={
        <View style={styles.question}>
          <Text size={15} style={styles.words}>
            {t('inspection.setting.title')}
          </Text>
          {choices.map((choice) => (
            <Checkbox
              key={choice.text}
              role="radio"
              checked={choice.forAll === forAll}
              onChange={() => setForAll(choice.forAll)}
              elementId={choice.elementId}
              style={styles.choice}
            >
              {t(choice.text)}
            </Checkbox>
          ))}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  question: { gap: 8 },
  words: { lineHeight: 22 },
  choice: { minHeight: 40 },
});
