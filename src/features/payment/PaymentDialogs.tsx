import type { ComponentProps } from 'react';
import { ConfirmDialog } from '../../service/components/ConfirmDialog';
import { PaymentErrorDialog } from '../../service/components/PaymentErrorDialog';
import { useTexts } from '../../service/texts';
import { doubts } from './doubts';
import type { usePaymentStart } from './usePaymentStart';

/**
 * What a page from which a payment starts may have to ask or tell. The wallet does not always lead back: whoever returns
 * on their own says whether they have paid.
 */
export function PaymentDialogs({
  payment: { error, inWallet, leaveWallet },
  orderNo,
  onPaid,
  idPrefix,
  ...errorDialog
}: {
  payment: Pick<ReturnType<typeof usePaymentStart>, 'error' | 'inWallet' | 'leaveWallet'>;
  orderNo?: string;
  onPaid: () => void;
  idPrefix: string;
} & Omit<ComponentProps<typeof PaymentErrorDialog>, 'error'>) {
  const t = useTexts();
  return (
    <>
      <ConfirmDialog
        visible={inWallet}
        title={t('common.title.payResult')}
        content={t('momopay.checkPay')}
        cancelText={t('momopay.checkPay.no')}
        confirmText={t('momopay.checkPay.yes')}
        cancelId={`${idPrefix}MoMoPayCheck_Cancel_0872dc`}
        confirmId={`${idPrefix}MoMoPayCheck_Confirm_0aaokc`}
        onCancel={() => {
          leaveWallet();
          if (orderNo) doubts.settle(orderNo);
        }}
        onConfirm={() => {
          leaveWallet();
          onPaid();
        }}
      />
      <PaymentErrorDialog error={error} {...errorDialog} />
    </>
  );
}
