import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { sendLogNew } from '../../core/reports/analytics';
import { toast } from '../../core/ui/toast';
import { t } from '../../service/texts';
import { planFields, type VasOrder } from '../payment/order';
import { paymentApi } from '../payment/paymentApi';
import { type CardForm, type NewCard, newCardOf } from './cardForm';
import { readCardNumber } from './cardNumber';
import { type BankRequest, setUpCard } from './payByCard';
import type { CardRoutes } from './routes';
import { offerForOthers, payByThisCard } from './subscriptionCard';
import { useBankRequest } from './useBankRequest';
import type { Billing } from './useBilling';
import type { CardFormState } from './useCardForm';

/** What becomes of a typed card: it pays an order, or a subscription from now on. */
export function useNewCard({
  task,
  order,
  form,
  know,
  saves,
}: {
  task: CardRoutes['QuvoProtectCardPay'];
  /** What is paid, as far as it is known. */
  order?: VasOrder;
  form: CardFormState;
  know: () => Promise<Billing>;
  /** Whether the card is remembered for further payments. */
  saves: boolean;
}) {
  const { orderNo, strategyId, type, canApply = true, source = '' } = task;
  const { deviceId, channelId, productId, chargeType } = task;
  const request = useBankRequest();
  /** The bank knows the card of this form already; what has failed came after that. */
  const known = useRef<{ form: CardForm; paymentMethodId: string }>(undefined);

  const eventFields = () => ({
    v_credit_card_input_source: source,
    ...planFields(order),
    v_credit_card_type: readCardNumber(form.values.number).brand ?? '',
  });

  const report = (v_credit_failure_tip: unknown) =>
    sendLogNew({
      event_id: 'v_fill_page_pay_click',
      ...eventFields(),
      v_credit_if_save_card: saves ? 1 : 0,
      v_credit_failure_tip,
    });

  /** Nothing that was asked for hangs on it. */
  const save = (paymentMethodId: string) =>
    saves && paymentApi.addCard({ paymentMethodId }).catch(() => undefined);

  async function pay(card: NewCard, own: BankRequest) {
    const answer = await request.pay(orderNo, card, own, report);
    if (answer?.is === 'done') save(answer.paymentMethodId);
  }

  async function change(card: NewCard, own: BankRequest) {
    if (known.current?.form !== form.values) {
      const answer = await setUpCard(orderNo, card, own);
      if (!answer || own.isOver) return;
      if (answer.is === 'doneBefore') {
        toast.info(t('common.operateFail'));
        showRenewal();
        return;
      }
      if (answer.is !== 'done') throw answer.is === 'refused' ? { code: answer.code } : {};
      known.current = { form: form.values, paymentMethodId: answer.paymentMethodId };
    }
    const { paymentMethodId } = known.current;
    await payByThisCard({ orderNo, strategyId }, paymentMethodId);
    await save(paymentMethodId);
    return paymentMethodId;
  }

  /** The subscription has the card, and perhaps the others are to get it too. */
  async function leaveWith(paymentMethodId: string) {
    if (canApply) {
      await offerForOthers(orderNo, paymentMethodId, {
        cancelId: 'QuvoProtectCardPay_cancelChangeAll_105de5',
        confirmId: 'QuvoProtectCardPay_confirmChangeAll_38aede',
      });
    } else toast.info(t('common.operateSuccess'));
    showRenewal();
  }

  const showRenewal = () =>
    request.finish('QuvoProtectRenewInfo', {
      strategyId: strategyId || undefined,
      deviceId,
      channelId,
      productId,
      chargeType,
    });

  return {
    error: request.error,
    openOrders: request.openOrders,
    turnBack: request.turnBack,
    reportLeaving: () => sendLogNew({ event_id: 'v_fill_page_out_confirm_click', ...eventFields() }),

    async send() {
      if (!form.isRight()) return;
      Keyboard.dismiss();
      let changedTo: string | undefined;
      await request.run(async (own) => {
        const { needsAddress, country } = await know();
        // The fields for it may have come only now.
        if (own.isOver || !form.isRight({ address: needsAddress })) return;
        const card = newCardOf(form.values, country);
        if (type !== 'change') return pay(card, own);
        const paymentMethodId = await change(card, own);
        if (!own.isOver) changedTo = paymentMethodId;
      });
      if (changedTo) leaveWith(changedTo);
    },
  };
}
