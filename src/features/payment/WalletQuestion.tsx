import { ConfirmDialog } from '../../service/components/ConfirmDialog';
import { useTexts } from '../../service/texts';

/** The wallet does not always lead back: whoever returns on their own says whether they have paid. */
export function WalletQuestion({
  visible,
  idPrefix,
  onPaid,
  onNotPaid,
}: {
  visible: boolean;
  idPrefix: string;
  onPaid: () => void;
  onNotPaid: () => void;
}) {
  const t = useTexts();
  return (
    <ConfirmDialog
      visible={visible}
      title={t('common.title.payResult')}
      content={t('momopay.checkPay')}
      cancelText={t('momopay.checkPay.no')}
      confirmText={t('momopay.checkPay.yes')}
      cancelId={`${idPrefix}MoMoPayCheck_Cancel_0872dc`}
      confirmId={`${idPrefix}MoMoPayCheck_Confirm_0aaokc`}
      onCancel={onNotPaid}
      onConfirm={onPaid}
    />
  );
}
