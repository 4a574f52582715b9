import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Button } from '../../service/components/Button';
import { ConfirmDialog } from '../../service/components/ConfirmDialog';
import { useTexts } from '../../service/texts';

/** Cancels an order once the user is sure. The question stays until it is settled. */
export function CancelButton({
  onCancel,
  elementId,
  style,
}: {
  /** Tells whether there is nothing left to ask. */
  onCancel: () => Promise<boolean>;
  elementId: string;
  style?: StyleProp<ViewStyle>;
}) {
  const t = useTexts();
  const [asking, setAsking] = useState(false);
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
        onCancel={() => setAsking(false)}
        onConfirm={async () => {
          if (await onCancel()) setAsking(false);
        }}
      />
    </>
  );
}
