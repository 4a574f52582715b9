/*
 * Loads the renewal details of one subscription, shows them and, where it is paid by card, offers
 * a button to the payment centre. The loaded answer feeds both the facts and the change of card,
 * so the button appears only once there is one.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { requireField } from '../../core/cloud/requireField';
import { useLoad } from '../../core/screen/useLoad';
import { Spinner } from '../../core/ui/Spinner';
import { payCentres } from '../../features/payment/payCentre';
import { paymentApi } from '../../features/payment/paymentApi';
import { changeCard } from '../../features/plans/own/changeCard';
import { RenewalFacts } from '../../features/plans/own/RenewalFacts';
import { Button } from '../../service/components/Button';
import { Footer } from '../../service/components/Footer';
import { LoadFailure } from '../../service/components/LoadFailure';
import { useTexts } from '../../service/texts';

/** How a subscription of any service is paid, and the way to another card, for a page that has more to say than that. */
export function RenewalPanel({
  strategyId,
  chargeType,
  onChange,
  style,
}: {
  strategyId: string | number;
  /** The service's goods type. */
  chargeType: string;
  /** Hears that the user goes to change the card. */
  onChange?: () => void;
  style?: StyleProp<ViewStyle>;
}) {
  const t = useTexts();
  // The check for orderNo runs inside the loader, so that what it throws ends up as a failed load
  // with a retry.
  const { answer, loading, failed, reason, reload } = useLoad(
    async () => requireField(await paymentApi.getRenewInfo({ strategyId, chargeType }), 'orderNo'),
    { about: strategyId },
  );
  // The answer is tested before the failure: while there is one, the facts stay visible whatever a
  // later load does, and only the button shows that it is busy.
  if (!answer) return failed ? <LoadFailure reason={reason} onRetry={reload} /> : <Spinner />;

  // The callback runs before the payment centre is opened; if it throws, the change of card does
  // not begin.
  const change = () => {
    onChange?.();
    changeCard(answer, payCentres.orders, { chargeType, strategyId });
  };

  return (
    <View style={[styles.panel, style]}>
      <RenewalFacts info={answer} idPrefix={chargeType} />
      {answer.payType === 'Card' && (
        <Footer plain>
          <Button busy={loading} onPress={change} elementId={`${chargeType}RenewInfo_change_e6eded`}>
            {t('strategy.changeSubscription.button')}
          </Button>
        </Footer>
      )}
    </View>
  );
}

/**
 * Fills the page's height, with the facts at the top and the button at the foot.
 */
const styles = StyleSheet.create({ panel: { flexGrow: 1, justifyContent: 'space-between' } });
