import { PaymentErrorDialog } from '../../../service/components/PaymentErrorDialog';
import { WalletQuestion } from '../../payment/WalletQuestion';
import { product } from '../product';
import { useOpenOrders } from './useOpenOrders';
import type { Selling } from './useSale';

/** What a page that sells may have to ask or tell while a payment starts. */
export function SaleDialogs({ selling }: { selling: Selling }) {
  const openOrders = useOpenOrders();
  return (
    <>
      <WalletQuestion
        visible={selling.inWallet}
        idPrefix={product().payId}
        onNotPaid={selling.notPaid}
        onPaid={selling.openResult}
      />
      <PaymentErrorDialog error={selling.error} openOrders={openOrders} />
    </>
  );
}
