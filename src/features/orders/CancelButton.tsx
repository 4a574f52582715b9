/*
 * Leads from the button through a question to the cancelling itself, which the caller supplies as
 * `onCancel`. `ask` looks the order up in `doubts` and only then opens the dialog; `cancel` runs
 * the caller's work and decides whether the dialog may close.
 */
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTask } from '../../core/screen/useTask';
import { Button } from '../../service/components/Button';
import { ConfirmDialog } from '../../service/components/ConfirmDialog';
import { isRefusal } from '../../service/paymentErrors';
import { useTexts } from '../../service/texts';
import { doubts } from '../payment/doubts';

/**
 * Cancels an order once the user is sure, who is told where it may have been paid. The question stays until the cloud has
 * answered.
 */
export function CancelButton({
  orderNo,
  onCancel,
  onFailure,
  elementId,
  style,
}: {
  orderNo: string;
  onCancel: () => Promise<unknown>;
  onFailure: (reason: unknown) => void;
  elementId: string;
  style?: StyleProp<ViewStyle>;
}) {
  const t = useTexts();
  const [asking, setAsking] = useState(false);
  const [mayBePaid, setMayBePaid] = useState(false);
  const { busy, run } = useTask();

  async function ask() {
    // The lookup is awaited before the dialog opens, so the warning is there from the start and
    // does not appear while the user reads.
    setMayBePaid((await doubts.of(orderNo)) !== undefined);
    setAsking(true);
  }

  const cancel = () =>
    run(
      async () => {
        await onCancel();
        // Reached only if `onCancel` succeeds; a rejection goes to the handler below.
        setAsking(false);
      },
      (reason) => {
        onFailure(reason);
        // A refusal is a final answer and closes the question. After other failures it stays open,
        // so the user can confirm again.
        if (isRefusal(reason)) setAsking(false);
      },
    );
  const sure = t('myService.order.cancelInfo');
  return (
    <>
      <Button type="default" onPress={ask} elementId={elementId} style={style}>
        {t('myService.order.cancelOrder')}
      </Button>
      <ConfirmDialog
        visible={asking}
        title={t('myService.order.cancelOrder')}
        content={mayBePaid ? `${t('myService.order.cancelUnknown')}\n${sure}` : sure}
        cancelText={t('common_back')}
        confirmText={t('myService.order.cancelOrder')}
        irreversible
        busy={busy}
        onCancel={() => setAsking(false)}
        onConfirm={cancel}
      />
    </>
  );
}
