import { Popup } from '../../service/components/Popup';
import { useTexts } from '../../service/texts';
import type { VasOrder } from '../payment/order';
import { PayPanel } from '../payment/PayPanel';
import { orderScreens } from './orderScreens';
import { TimeLeft } from './TimeLeft';

/** The ways to pay an order, with the time that is left for it. */
export function PayPopup({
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
  const t = useTexts();
  return (
    <Popup
      visible={visible}
      onClose={onClose}
      title={<TimeLeft role="heading" size={20} bold until={payUntil} />}
      label={t('myService.order.leftTime')}
      closeId="QuvoProtectModal_close_317ef0"
    >
      <PayPanel
        about={order.orderNo}
        onPay={onPay}
        idPrefix={orderScreens().payId}
        price={{ symbol: order.currencySymbol, amount: order.orderAmount }}
      />
    </Popup>
  );
}
