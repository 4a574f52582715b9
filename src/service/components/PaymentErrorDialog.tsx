import { useEffect, useState } from 'react';
import { wasShown } from '../../core/screen/failures';
import { toast } from '../../core/ui/toast';
import { orderNoOf, type PaymentError, type PaymentNotice, paymentNoticeOf } from '../paymentErrors';
import { useTexts } from '../texts';
import { ConfirmDialog } from './ConfirmDialog';

export type OrdersTarget = { orderNo: string } | { type: 'unpaid' | 'all' };

/**
 * Tells the user why an order or payment failed, once for each new `error`, and leads to the orders where one of them
 * is the reason.
 */
export function PaymentErrorDialog({
  error,
  openOrders,
  buttonId,
}: {
  error?: PaymentError | null;
  /** Opens one order, or the list at one of its tabs. */
  openOrders: (target: OrdersTarget) => void;
  buttonId?: string;
}) {
  const t = useTexts();
  const [visible, setVisible] = useState(false);
  const [shown, setShown] = useState<{ notice: PaymentNotice; orderNo?: string }>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new error is news
  useEffect(() => {
    // A lost network has been told of already.
    const notice = error && !wasShown(error) ? paymentNoticeOf(error) : undefined;
    if (!error || !notice) return;
    if (notice.as === 'dialog') {
      setShown({ notice, orderNo: orderNoOf(error) });
      setVisible(true);
      return;
    }
    toast.info(t(notice.text));
    if (notice.leadsTo) openOrders({ type: notice.leadsTo });
  }, [error]);

  if (!shown) return null;
  const { notice, orderNo } = shown;
  return (
    <ConfirmDialog
      visible={visible}
      content={t(notice.text)}
      confirmText={notice.leadsTo && t('button.detail')}
      confirmId={buttonId}
      onConfirm={() => {
        setVisible(false);
        if (notice.leadsTo) openOrders(orderNo ? { orderNo } : { type: notice.leadsTo });
      }}
    />
  );
}
