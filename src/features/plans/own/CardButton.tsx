import type { ReactNode } from 'react';
import { Button } from '../../../service/components/Button';
import { Footer } from '../../../service/components/Footer';
import { useTexts } from '../../../service/texts';
import { isSubscription, isUnpaid } from '../cameras';
import { idOf } from '../product';
import type { Plan } from '../records';
import { type ForCamera, useNavigation } from '../routes';

/** The way to another card, for a subscription that could not be charged. */
export function CardButton({ plan, camera }: { plan: Plan; camera: ForCamera }) {
  const t = useTexts();
  const { navigate } = useNavigation();
  return (
    <Button
      onPress={() => navigate('renewal', { ...camera, strategyId: plan.id })}
      elementId={idOf('plan.renewal')}
    >
      {t('page.title.renewInfo')}
    </Button>
  );
}

/** The foot of a camera's page: what is `sold` there, unless it has a subscription, be it one that follows a free plan. */
export function footFor(plans: readonly Plan[], camera: ForCamera, sold: ReactNode) {
  const [first] = plans;
  if (!first || !isUnpaid(first)) return plans.some(isSubscription) ? null : sold;
  return (
    <Footer>
      <CardButton plan={first} camera={camera} />
    </Footer>
  );
}
