import { PayPopup } from '../../service/components/PayPopup';
import type { VasOrder } from '../payment/order';
import { PayPanel } from '../payment/PayPanel';
import { Clock } from './Clock';
import { orderScreens } from './orderScreens';

/** The ways to pay an order, with the time that is left for it. */
export function OrderPayPopup({
  visible,
  order,
  payUntil,
  onPay,
  onClose,
}: {
  visible: boolean;
  order: VasOrder;
  payUntil?: number;
  onPay: (payAppId: string) => void;
  onClose: () => void;
}) {
  return (
    <PayPopup visible={visible} leftTime={<Clock until={payUntil} />} onClose={onClose}>
      <PayPanel
        about={order.orderNo}
        onPay={onPay}
        idPrefix={orderScreens().payId}
        price={{ symbol: order.currencySymbol, amount: order.orderAmount }}
      />
    </PayPopup>
  );
}
