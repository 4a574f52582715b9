/*
 * Shows the checks of a camera in one card per category and saves the user's edits on OK. useItems
 * lays the pending edits over the checks it has read; an ItemRow hands each edit to change, and OK
 * can be pressed while the result differs from what was read. OK saves at once for this camera, or
 * first opens ApplyDialog where hasOthers is true. Both ways end in saveFor, which shares one busy
 * state between the button and the dialog.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { sendScreenClick } from '../../../core/reports/analytics';
import { useTask } from '../../../core/screen/useTask';
import { useUnsaved } from '../../../core/screen/useUnsaved';
import { Card } from '../../../core/ui/Card';
import { Text } from '../../../core/ui/Text';
import { toast } from '../../../core/ui/toast';
import { pageMargin } from '../../../core/ui/window';
import { colors } from '../../../service/colors';
import { Button } from '../../../service/components/Button';
import { Footer } from '../../../service/components/Footer';
import { Screen } from '../../../service/components/Screen';
import { showDialog } from '../../../service/components/showDialog';
import { tellFailure } from '../../../service/failures';
import { type PlainText, t, useTexts } from '../../../service/texts';
import { useScreenView } from '../../../service/useScreenView';
import { categoryTexts } from '../inspection/checks';
import { ApplyDialog } from './ApplyDialog';
import { ItemRow } from './ItemRow';
import { useItems } from './useItems';

/** What the daily inspections check. Changes count once they are saved, for this camera or for all. */
export function DetectionItems() {
  const t = useTexts();
  const held = useItems();
  // isUnsaved compares contents and not presses: a check that was 'on' and is switched off and on
  // again leaves nothing to save, so OK is disabled again.
  const { items, hasOthers, isUnsaved, change, save } = held;
  const { busy, run } = useTask();
  const [asks, setAsks] = useState(false);
  useUnsaved(isUnsaved, askToLeave);
  useScreenView('vInspectionScreenItems');

  // If the save throws, the steps after it are skipped: the dialog stays as it is, no success is
  // told, and useItems still holds the edits for another try.
  const saveFor = (forAll: boolean, success: PlainText) =>
    run(async () => {
      await save(forAll);
      setAsks(false);
      toast.info(t(success));
    }, tellFailure);

  const confirm = () => {
    sendScreenClick({ v_element_id: 'vInspectionScreenItemsConfirm', v_screen_name: 'inspectionStrategy' });
    // With no other cameras there is nothing to choose, so the dialog is left out and false limits
    // the save to this camera.
    if (hasOthers) setAsks(true);
    else saveFor(false, 'switch.status.success');
  };

  // useItems returns its checks as items, so they are put in as answer beside the rest of its load
  // state for Screen.
  return (
    <Screen
      title={t('page.title.detection')}
      shows={{ ...held, answer: items }}
      foot={
        <Footer fades>
          <Button
            busy={busy}
            disabled={!isUnsaved}
            onPress={confirm}
            elementId="QuvoInspectDetection_footerOK_458a47"
            testID="footer-button"
          >
            {t('button.ok')}
          </Button>
        </Footer>
      }
      over={
        <ApplyDialog
          visible={asks}
          busy={busy}
          onCancel={() => setAsks(false)}
          onConfirm={(forAll) =>
            saveFor(forAll, forAll ? 'inspection.setting.success.batch' : 'inspection.setting.success.single')
          }
        />
      }
    >
      {items &&
        (['device', 'picture'] as const).map((category) => (
          <Card key={category} style={styles.card}>
            <Text size={14} bold role="heading" color={colors.tip} style={styles.category}>
              {t(categoryTexts[category])}
            </Text>
            {items[category].map((item, index, all) => (
              <ItemRow
                key={item.type}
                item={item}
                isLast={index === all.length - 1}
                onChange={(changed) => change(item.type, changed)}
              />
            ))}
          </Card>
        ))}
    </Screen>
  );
}

/**
 * Leaving is on the cancel button, so only that one calls leave; the confirm button just ends the
 * question and the edits stay. It stands outside the component, where no hook may be called, and
 * therefore uses the shared t.
 */
const askToLeave = (leave: () => void) =>
  showDialog({
    content: t('inspcetion.level.setting.unsaved'),
    cancelText: t('common:exit'),
    confirmText: t('inspcetion.level.setting.edit'),
    cancelId: 'QuvoInspectDetection_unEditConfirm_b00611',
    confirmId: 'QuvoInspectDetection_unEditCancel_fd0b81',
    onCancel: leave,
  });

const styles = StyleSheet.create({
  card: { marginBottom: 12 },
  category: { paddingHorizontal: pageMargin, paddingTop: 16 },
});
