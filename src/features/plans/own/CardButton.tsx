import type { ReactNode } from 'react';
import { Button } from '../../../service/components/Button';
import { Footer } from '../../../service/components/Footer';
import { useTexts } from '../../../service/texts';
import { isUnpaid } from '../cameras';
import { idOf } from '../product';
import type { Plan } from '../records';
import { type ForCamera, useNavigation } from '../routes';

interface CardButtonProps {
  plan: Plan;
  camera: ForCamera;
}

/** The way to another card, for a subscription that could not be charged. */
export function CardButton({ plan, camera }: CardButtonProps) {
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

/** The foot of a camera's page: what is `sold` there, unless its plan renews itself and needs another card at most. */
export function footFor(plan: Plan | undefined, camera: ForCamera, sold: ReactNode) {
  if (!plan?.renewFlag) return sold;
  return (
    isUnpaid(plan) && (
      <Footer>
        <CardButton plan={plan} camera={camera} />
      </Footer>
    )
  );
}
