import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTask } from '../../core/screen/useTask';
import { Button } from '../../service/components/Button';
import { ConfirmDialog } from '../../service/components/ConfirmDialog';
import { isRefusal } from '../../service/paymentErrors';
import { useTexts } from '../../service/texts';

/** Cancels an order once the user is sure. The question stays until the cloud has answered. */
export function CancelButton({
  onCancel,
  onFailure,
  elementId,
  style,
}: {
  onCancel: () => Promise<unknown>;
  onFailure: (reason: unknown) => void;
  elementId: string;
  style?: StyleProp<ViewStyle>;
}) {
  const t = useTexts();
  const [asking, setAsking] = useState(false);
  const { busy, run } = useTask();
  const cancel = () =>
    run(
      async () => {
        await onCancel();
        setAsking(false);
      },
      (reason) => {
        onFailure(reason);
        if (isRefusal(reason)) setAsking(false);
      },
    );
  return (
    <>
      <Button type="default" onPress={() => setAsking(true)} elementId={elementId} style={style}>
        {t('myService.order.cancelOrder')}
      </Button>
      <ConfirmDialog
        visible={asking}
        title={t('myService.order.cancelOrder')}
        content={t('myService.order.cancelInfo')}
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
