import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { sendScreenView } from '../../core/reports/analytics';
import { useFirstScreen } from '../../core/reports/firstScreen';
import { Button } from '../../service/components/Button';
import { Footer } from '../../service/components/Footer';
import type { OrdersTarget } from '../../service/components/PaymentErrorDialog';
import { Screen } from '../../service/components/Screen';
import type { PaymentError } from '../../service/paymentErrors';
import { useTexts } from '../../service/texts';
import { goodsOf, serviceTypeOf, stateOf } from '../payment/order';
import { orderToPay } from '../payment/orderToPay';
import { PaymentDialogs } from '../payment/PaymentDialogs';
import { PayPanel } from '../payment/PayPanel';
import { openResult } from '../payment/payOrder';
import { usePaymentStart } from '../payment/usePaymentStart';
import { CancelButton } from './CancelButton';
import { OrderContent } from './OrderContent';
import { orderScreens } from './orderScreens';
import { ordersApi } from './ordersApi';
import { PayPopup } from './PayPopup';
import { useNavigation, useParams } from './routes';
import { TimeLeft } from './TimeLeft';
import { useOrder } from './useOrder';
import { saveCancelled } from './useOrderPages';
import { useTimeLeft } from './useTimeLeft';

/** One order: what has become of it, what it is for, and how to pay or cancel it while it waits for its money. */
export function OrderDetail() {
  const t = useTexts();
  const { push } = useNavigation();
  const { orderNo, openPay, enter_from } = useParams<'detail'>();
  const reading = useOrder(orderNo);
  const { order, loading: isLoading, reload: load } = reading;
  useFirstScreen('OrderDetail', Boolean(order));
  const { until, isOver } = useTimeLeft(order, load);
  const { routes, payId, pay: payOrder } = orderScreens();
  const { detail } = routes;
  const payment = usePaymentStart();
  const [choosing, setChoosing] = useState(false);
  const [paidWith, setPaidWith] = useState('');
  const state = order && (isOver ? 'close' : stateOf(order));
  const isUnpaid = state === 'unpaid';
  // They don't come back by themselves where an order that may have been paid turns out not to be.
  if (choosing && !isUnpaid) setChoosing(false);

  useEffect(() => {
    if (!order) return;
    sendScreenView({
      v_app_enter_from: enter_from,
      v_screen_name: 'vOrderDetail',
      v_service_type: serviceTypeOf(order),
    });
  }, [order, enter_from]);

  const isSeen = order !== undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: what can be paid only later was not meant to be paid then
  useEffect(() => {
    if (!isSeen || !isUnpaid || openPay !== '1') return;
    // The order is to be seen before the popup covers it.
    const timer = setTimeout(() => setChoosing(true), 500);
    return () => clearTimeout(timer);
  }, [isSeen, openPay]);

  useEffect(() => {
    // Somebody may have paid or cancelled the order elsewhere, or the cloud has done what it did not answer to.
    if (payment.error) load();
  }, [payment.error, load]);

  async function pay(payAppId: string) {
    if (!order || goodsOf(order).length === 0) return;
    const at = await payment.pay(() => payOrder(order, payAppId));
    if (!at) return;
    setPaidWith(payAppId);
    setChoosing(false);
  }

  async function cancel() {
    await ordersApi.cancelOrder({ orderNo });
    saveCancelled(orderNo);
    load();
  }

  function openOrders(target: OrdersTarget) {
    setChoosing(false);
    if ('orderNo' in target) push('detail', { ...target, openPay: '' });
    else push('list', target);
  }

  return (
    <Screen
      header={{ title: t('common.title.orderDetail') }}
      // Nothing can be pressed until it is known whether the order was paid meanwhile.
      busy={isLoading}
      shows={{ ...reading, answer: reading.failed ? undefined : order }}
      foot={
        isUnpaid && (
          <Footer style={styles.footer}>
            <TimeLeft dim align="center" until={until} />
            <View style={styles.buttons}>
              <CancelButton
                orderNo={orderNo}
                onCancel={cancel}
                onFailure={(reason) => payment.fail(reason as PaymentError)}
                elementId={`${detail}_cancel_a85104`}
                style={styles.cancel}
              />
              <Button
                onPress={() => setChoosing(true)}
                elementId={`${detail}_pay1_d76d80`}
                style={styles.pay}
              >
                {t('myService.order.toPay')}
              </Button>
            </View>
          </Footer>
        )
      }
      over={
        <PaymentDialogs
          payment={{ ...payment, inWallet: payment.inWallet && isUnpaid }}
          orderNo={orderNo}
          onPaid={() => order && openResult(orderToPay(order, paidWith)).catch(payment.fail)}
          idPrefix="order"
          openOrders={openOrders}
          buttonId="orderPaymentError_Confirm_0aaokc"
        />
      }
    >
      {order && state && <OrderContent order={order} state={state} copyId={`${detail}_copy_ee2bab`} />}
      {order && (
        <PayPopup visible={choosing} payUntil={until} onClose={() => setChoosing(false)}>
          <PayPanel
            about={order.orderNo}
            onPay={pay}
            idPrefix={payId}
            price={{ symbol: order.currencySymbol, amount: order.orderAmount }}
          />
        </PayPopup>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  footer: { gap: 8, paddingTop: 12 },
  buttons: { flexDirection: 'row', gap: 12 },
  // A long text takes two lines, so that the button that matters more keeps its size.
  cancel: { flexShrink: 1 },
  pay: { flexGrow: 1, minWidth: 130 },
});
