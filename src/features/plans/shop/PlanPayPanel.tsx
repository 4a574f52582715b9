import type { ComponentProps } from 'react';
import { useQuestion } from '../../../core/screen/useQuestion';
import { ConfirmDialog } from '../../../service/components/ConfirmDialog';
import { useTexts } from '../../../service/texts';
import { PayPanel } from '../../payment/PayPanel';
import { product } from '../product';

/** Tells whether such a plan is on its way already. Then nothing is sold, unless the buyer wants `another`. */
export type OnPay = (payAppId: string, another: boolean) => Promise<boolean>;

/** The ways to pay for a plan. Who waits for one that they have paid for is asked first whether they want another. */
export function PlanPayPanel({
  onPay,
  ...panel
}: Omit<ComponentProps<typeof PayPanel>, 'onPay' | 'idPrefix'> & { onPay: OnPay }) {
  const t = useTexts();
  const { asked, ask, close } = useQuestion<string>(panel.about);

  async function pay(payAppId: string, another = false) {
    if (await onPay(payAppId, another)) ask(payAppId);
  }

  function payForAnother() {
    close();
    if (asked) pay(asked, true);
  }
  return (
    <>
      <PayPanel {...panel} idPrefix={product().payId} onPay={pay} />
      <ConfirmDialog
        visible={asked !== undefined}
        title={t('anotherPlan.title')}
        content={t('result.freeStrategy.onItsWay')}
        confirmText={t('button.buy')}
        busy={panel.off}
        onConfirm={payForAnother}
        onCancel={close}
      />
    </>
  );
}
