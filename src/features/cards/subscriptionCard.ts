/*
 * Puts a card in charge of a subscription, and then offers it for the user's other ones. Both
 * changes go with a question to the cloud that tells whether they have taken hold.
 */
import { answerOrFindOut } from '../../core/screen/answerOrFindOut';
import { loading } from '../../core/ui/loading';
import { toast } from '../../core/ui/toast';
import { confirmed } from '../../service/components/showDialog';
import { tellFailure } from '../../service/failures';
import { t } from '../../service/texts';
import { paymentApi } from '../payment/paymentApi';

interface Subscription {
  orderNo: string;
  strategyId?: string | number;
}

/** From now on the card pays the subscription. */
export function payByThisCard({ orderNo, strategyId }: Subscription, paymentMethodId: string) {
  const change = answerOrFindOut(paymentApi.changeSubscribeCard({ orderNo, paymentMethodId }), async () => {
    // Without a `strategyId` the renewal can't be looked up, so the change counts as not
    // confirmed.
    if (!strategyId) return false;
    const renewal = await paymentApi.getRenewInfo({ strategyId });
    return renewal.paymentMethodId === paymentMethodId;
  });
  return loading.during(change);
}

/** Asks whether the card is to pay the other subscriptions too, if there are any, and tells how it has ended. */
export async function offerForOthers(
  orderNo: string,
  paymentMethodId: string,
  ids: { cancelId: string; confirmId: string },
) {
  const hasOthers = () =>
    paymentApi.checkChangeAllSubscribe({ orderNo }).then(({ hasOther }) => hasOther === 'true');
  // If this question fails, nothing is offered, and the user still hears of success.
  const isOffered = await loading.during(hasOthers()).catch(() => false);
  if (isOffered && (await confirmed({ content: t('stripe.subscribe.applyTips'), ...ids }))) {
    const change = paymentApi.changeAllSubscribe({ paymentMethodId, orderNo });
    try {
      // The change has taken hold once no other subscription is left to change.
      await loading.during(answerOrFindOut(change, async () => !(await hasOthers())));
    } catch (failure) {
      return tellFailure(failure, t('common.operateFail'));
    }
  }
  // Also reached when there was nothing to offer or the user declined.
  toast.info(t('common.operateSuccess'));
}
