import { useEffect, useState } from 'react';
import { showDialog } from '../../../service/components/showDialog';
import { t } from '../../../service/texts';
import { plansApi } from '../plansApi';
import { idOf, product } from '../product';
import type { Plan } from '../records';
import { say } from '../words';
import { StockReminder } from './StockReminder';

/** Calls the plans that wait to mind, each time that it is due. */
export function PlansReminder({
  due,
  waiting,
  wanted = false,
  onShow,
  reload,
}: {
  due: boolean;
  waiting: readonly Plan[];
  /** The cloud thinks that the user should be reminded. */
  wanted?: boolean;
  /** The user wants to see them. */
  onShow: () => void;
  reload: () => unknown;
}) {
  const [visible, setVisible] = useState(false);
  const { remindsAtOnce } = product();
  const choices = remindsAtOnce && {
    stacked: true,
    confirmText: remindsAtOnce.show(),
    cancelText: t('button.Later'),
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: what changes while it is due is no reason to remind again
  useEffect(() => {
    if (!due || waiting.length === 0) return;
    // A subscription that covers no camera is paid for nothing, so it has a dialog of its own.
    if (remindsAtOnce && waiting.some((plan) => plan.renewFlag && plan.bindDeviceNum === 0)) {
      showDialog({
        ...choices,
        title: say('notice'),
        content: remindsAtOnce.ofSubscription(),
        confirmId: idOf('plans.subscription.show'),
        cancelId: idOf('plans.subscription.later'),
        onConfirm: onShow,
      });
    } else {
      setVisible(wanted);
    }
  }, [due]);

  return (
    <StockReminder
      {...choices}
      confirmId={idOf('plans.reminder.show')}
      cancelId={idOf('plans.reminder.later')}
      visible={visible}
      onUse={choices ? onShow : undefined}
      onClose={(notAgain) => {
        setVisible(false);
        if (notAgain) plansApi.remindLater().then(reload, () => undefined);
      }}
    />
  );
}
