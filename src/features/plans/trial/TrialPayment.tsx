import { ScrollView, StyleSheet } from 'react-native';
import type { Shown } from '../../../core/screen/useLoad';
import { Popup } from '../../../service/components/Popup';
import { planNameOf } from '../../../service/planLengths';
import { useTexts } from '../../../service/texts';
import { BlockTitle } from '../BlockTitle';
import { isSameLevel } from '../levels/levelsOnSale';
import { useRightsOf } from '../levels/useRightsOf';
import { PlanCard } from '../PlanCard';
import { idOf, product } from '../product';
import { RightsList } from '../RightsList';
import { type OnPay, PlanPayPanel } from '../shop/PlanPayPanel';
import { priceText } from '../shop/priceText';
import { AfterTrial } from './AfterTrial';
import type { BoundTrial } from './trial';

/** Subscribes to what follows a trial. Nothing is paid before that ends. */
export function TrialPayment({
  visible,
  trial,
  reading,
  onClose,
  onPay,
}: {
  visible: boolean;
  trial: BoundTrial;
  /** Where the trial and the price come from. */
  reading: Shown;
  onClose: () => void;
  onPay: OnPay;
}) {
  const t = useTexts();
  const { level, symbol, price, serviceTime, renews } = trial.subscription;
  const brings = useRightsOf(level);
  return (
    <Popup
      visible={visible}
      title={t('cloudStorageDetail.payTitle')}
      onClose={onClose}
      closeId={idOf('trial.closePayment')}
    >
      <ScrollView style={styles.plan} contentContainerStyle={styles.content}>
        <PlanCard
          level={level}
          title={planNameOf(serviceTime)}
          marks={renews ? [t('service.type.autorenew')] : []}
          lines={[{ text: priceText(trial.subscription, price) }]}
          style={styles.card}
        />
        {!isSameLevel(level, trial.level) && brings.length > 0 && (
          <>
            <BlockTitle>{t('equity.equityTips')}</BlockTitle>
            <RightsList rights={brings} level={level} />
          </>
        )}
      </ScrollView>
      <PlanPayPanel
        about={trial}
        reading={reading}
        price={{ symbol, amount: 0, struck: price }}
        color={product().paintOf(level).goodsSelect}
        onPay={onPay}
      >
        <AfterTrial trial={trial} />
      </PlanPayPanel>
    </Popup>
  );
}

const styles = StyleSheet.create({
  // The badge hangs over the end of the card.
  plan: { maxHeight: 240, marginBottom: 12, marginEnd: -3 },
  content: { gap: 12, paddingEnd: 3 },
  card: { marginHorizontal: 0 },
});
