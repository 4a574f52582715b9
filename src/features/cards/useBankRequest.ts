import { useEffect, useRef } from 'react';
import { useMoveOn } from '../../core/screen/useMoveOn';
import { record } from '../../core/shell/record';
import type { OrdersTarget } from '../../service/components/PaymentErrorDialog';
import type { VasOrder } from '../payment/order';
import { orderToPay } from '../payment/orderToPay';
import { openResult, paymentOf } from '../payment/payOrder';
import { resultParams } from '../payment/sendPayer';
import { tellNotOpened } from '../payment/tellNotOpened';
import { usePaymentStart } from '../payment/usePaymentStart';
import type { CardForBank } from './askBank';
import { type BankRequest, payByCard } from './payByCard';
import { type CardRoutes, useNavigation } from './routes';

/**
 * What a press does at the bank, one at a time. Whoever turns back ends it before the bank is asked. After that every way
 * leads to the result, since money may have moved.
 */
export function useBankRequest() {
  const { reset } = useNavigation();
  const moveOn = useMoveOn();
  const { pay: start, error } = usePaymentStart();
  const running = useRef<BankRequest & { end: () => void }>(undefined);

  // Others may close the module as well.
  useEffect(() => () => running.current?.end(), []);

  /** Neither the form nor the list is to be come back to: they would do the same once more. */
  function finish<Name extends keyof CardRoutes & string>(
    name: Name,
    params: CardRoutes[Name],
    then?: () => void,
  ) {
    moveOn(() => {
      reset({ index: 0, routes: [{ name, params }] });
      then?.();
    });
  }

  /** Only the cloud knows how a payment has ended. That it may have been paid keeps it from being called failed. */
  function showResult(order: VasOrder) {
    const toPay = orderToPay(order, '2');
    if (toPay.returnTo.moduleKey === record().key) {
      return finish('QuvoProtectPayResult', { ...resultParams(paymentOf(toPay)), result: 'success' });
    }
    // What another module sells has its result there. Below that stands the order itself.
    finish('QuvoProtectOrderDetail', { orderNo: order.orderNo, openPay: '' }, () =>
      openResult(toPay).catch(tellNotOpened),
    );
  }

  return {
    error,
    finish,
    /** Where one of them is the reason why this one can't be paid. */
    openOrders(target: OrdersTarget) {
      if ('orderNo' in target) finish('QuvoProtectOrderDetail', { ...target, openPay: '' });
      else finish('QuvoProtectOrderList', target);
    },

    /**
     * Pays an order, and goes on to its result; back to the card where the bank has refused it. `report` hears for
     * analytics why a payment failed, or nothing, even when the payer has turned back.
     */
    async pay(orderNo: string, card: CardForBank, own: BankRequest, report: (failureTip: unknown) => void) {
      try {
        const answer = await payByCard(orderNo, card, own);
        if (answer?.is === 'refused') throw { code: answer.code };
        if (answer) report(answer.is === 'unknown' ? 'other' : '');
        if (answer && own.charged && !own.isOver) showResult(own.charged);
        return answer;
      } catch (failure) {
        report(Object(failure).code ?? 'other');
        throw failure;
      }
    },

    run: (work: (request: BankRequest) => Promise<unknown>) =>
      start(async () => {
        const request = { isOver: false, end: () => {} };
        const turnedBack = new Promise<void>((resolve) => {
          request.end = () => {
            request.isOver = true;
            resolve();
          };
        });
        running.current = request;
        await Promise.race([work(request), turnedBack]).finally(() => {
          running.current = undefined;
        });
        return undefined;
      }),

    /** For the way back. Tells whether it has led to the result instead. */
    turnBack() {
      const { charged } = running.current ?? {};
      running.current?.end();
      if (charged) showResult(charged);
      return Boolean(charged);
    },
  };
}
