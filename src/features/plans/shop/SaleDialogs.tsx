import { PaymentDialogs } from '../../payment/PaymentDialogs';
import { product } from '../product';
import { useOpenOrders } from './useOpenOrders';
import type { Selling } from './useSale';

/** What a page that sells may have to ask or tell while a payment starts. */
export function SaleDialogs({
  selling,
  onLeave,
}: {
  selling: Selling;
  /** Closes what the page has open: it would lie over the orders, too. */
  onLeave?: () => void;
}) {
  const openOrders = useOpenOrders();
  return (
    <PaymentDialogs
      payment={selling}
      orderNo={selling.sold?.orderNo}
      onPaid={selling.openResult}
      idPrefix={product().payId}
      openOrders={(target) => {
        onLeave?.();
        openOrders(target);
      }}
    />
  );
}
