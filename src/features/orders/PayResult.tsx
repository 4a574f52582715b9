import { toast } from '../../core/ui/toast';
import { useTexts } from '../../service/texts';
import { PaymentResultScreen } from '../payment/PaymentResultScreen';
import type { Outcome } from '../payment/usePaymentResult';
import { useNavigation } from './routes';

/** The end of a payment whose order belongs to no service with a result screen of its own. */
export function PayResult() {
  const t = useTexts();
  const { navigate } = useNavigation();

  function leave(outcome: Outcome) {
    if (outcome.is === 'paid') toast.success(t('result.pay.success'));
    const isOpen = outcome.is === 'delivering' || outcome.is === 'unknown';
    if (isOpen) navigate('detail', { orderNo: outcome.order.orderNo, openPay: '' });
    else navigate('list', { type: 'all' });
  }

  return <PaymentResultScreen chargeType="Order" onDone={leave} leavesWith={() => true} />;
}
