import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Shown } from '../../../core/screen/useLoad';
import { useQuestion } from '../../../core/screen/useQuestion';
import { Text } from '../../../core/ui/Text';
import { Button } from '../../../service/components/Button';
import { ConfirmDialog } from '../../../service/components/ConfirmDialog';
import { whyFailed } from '../../../service/failures';
import { useTexts } from '../../../service/texts';
import { PayPanel } from '../../payment/PayPanel';
import { product } from '../product';

/** Tells whether such a plan is on its way already. Then nothing is sold, unless the buyer wants `another`. */
export type OnPay = (payAppId: string, another: boolean) => Promise<boolean>;

/** The ways to pay for a plan, once the cloud has said that its price still holds. */
export function PlanPayPanel({
  reading,
  ...ways
}: Omit<ComponentProps<typeof PayWays>, 'off'> & {
  /** Where the price comes from. */
  reading: Shown;
}) {
  const t = useTexts();
  if (!reading.failed) return <PayWays {...ways} off={reading.loading} />;
  return (
    <View style={styles.failed}>
      <Text size={14} align="center">
        {whyFailed(reading.reason)}
      </Text>
      <Button onPress={reading.reload}>{t('common_try_again')}</Button>
    </View>
  );
}

/** Who waits for a plan that they have paid for is asked first whether they want another. */
function PayWays({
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

const styles = StyleSheet.create({ failed: { gap: 12 } });
