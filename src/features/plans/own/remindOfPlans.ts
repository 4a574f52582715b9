import { confirmed } from '../../../service/components/showDialog';
import { t } from '../../../service/texts';
import { plansApi } from '../plansApi';
import { idOf, product } from '../product';
import { say } from '../words';
import { remindOfStock } from './remindOfStock';

/** Calls the plans that wait to mind, if any, and tells whether the user wants to see them. */
export async function remindOfPlans(
  { plans, remind }: Awaited<ReturnType<typeof plansApi.getPlans>>,
  reload: () => unknown,
) {
  const { remindsAtOnce } = product();
  const waiting = plans.filter(({ strategyStatus }) => strategyStatus === 'waiting');
  const choices = remindsAtOnce
    ? { stacked: true, confirmText: remindsAtOnce.show(), cancelText: t('button.Later') }
    : { noCancel: true };
  // A subscription that covers no camera is paid for nothing, so it has a dialog of its own.
  if (remindsAtOnce && waiting.some((plan) => plan.renewFlag && plan.bindDeviceNum === 0)) {
    return confirmed({
      ...choices,
      title: say('notice'),
      content: remindsAtOnce.ofSubscription(),
      confirmId: idOf('plans.subscription.show'),
      cancelId: idOf('plans.subscription.later'),
    });
  }
  if (!remind || waiting.length === 0) return false;
  return remindOfStock(
    { ...choices, confirmId: idOf('plans.reminder.show'), cancelId: idOf('plans.reminder.later') },
    () => plansApi.remindLater().then(reload),
  );
}
