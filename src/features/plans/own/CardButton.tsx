import { colors } from '../../../service/colors';
import { Button } from '../../../service/components/Button';
import { Footer } from '../../../service/components/Footer';
import { useTexts } from '../../../service/texts';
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

/** The same on a page of the camera, in place of what is for sale. */
export const CardFoot = (button: CardButtonProps) => (
  <Footer plain shadow style={{ backgroundColor: colors.white }}>
    <CardButton {...button} />
  </Footer>
);
