import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useTask } from '../../core/screen/useTask';
import { Popup } from '../../service/components/Popup';
import { tellFailure } from '../../service/failures';
import { useTexts } from '../../service/texts';
import { OwnPlanCard } from './OwnPlanCard';
import type { PlanCardProps } from './PlanCard';
import { plansApi } from './plansApi';
import { RightsList } from './RightsList';
import type { Plan, Right } from './records';
import { ScopeNote } from './ScopeNote';

/** A plan of the user's. Pressed, its card tells what the plan brings. */
export function RightsCard({
  plan,
  camera,
  ...card
}: {
  plan: Plan;
  /** The one that the user has come from. */
  camera: { deviceId?: string; velkaroPaasFlag?: boolean };
} & Pick<PlanCardProps, 'elementId' | 'style'>) {
  const t = useTexts();
  const { ask } = useTask();
  const [rights, setRights] = useState<Right[]>([]);
  const [open, setOpen] = useState(false);
  const level = plan.grade || plan.level;

  const show = () =>
    ask(async () => {
      setRights(await plansApi.getPlanRights(plan.id));
      setOpen(true);
    }, tellFailure);

  return (
    <>
      <OwnPlanCard {...card} plan={plan} arrow onPress={show} />
      <Popup visible={open} title={t('equity.equityTips')} onClose={() => setOpen(false)}>
        <ScrollView showsVerticalScrollIndicator={false}>
          <ScopeNote {...camera} />
          <RightsList rights={rights} level={level} onDone={() => setOpen(false)} />
        </ScrollView>
      </Popup>
    </>
  );
}
