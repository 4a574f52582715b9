import { type ReactNode, useState } from 'react';
import { ScrollView } from 'react-native';
import { useTask } from '../../../core/screen/useTask';
import { Popup } from '../../../service/components/Popup';
import { tellFailure } from '../../../service/failures';
import { useTexts } from '../../../service/texts';
import { plansApi } from '../plansApi';
import { RightsList } from '../RightsList';
import type { Plan, Right } from '../records';
import { ScopeNote } from '../ScopeNote';

/** What a plan of the user's brings, behind something that can be pressed. */
export function PlanRights({
  plan,
  camera,
  children,
}: {
  plan: Plan;
  /** The one that the user has come from. */
  camera: { deviceId?: string; velkaroPaasFlag?: boolean };
  children: (show: () => void) => ReactNode;
}) {
  const t = useTexts();
  const { ask } = useTask();
  const [rights, setRights] = useState<Right[]>([]);
  const [open, setOpen] = useState(false);

  const show = () =>
    ask(async () => {
      setRights(await plansApi.getPlanRights(plan.id));
      setOpen(true);
    }, tellFailure);

  return (
    <>
      {children(show)}
      <Popup visible={open} title={t('equity.equityTips')} onClose={() => setOpen(false)}>
        <ScrollView showsVerticalScrollIndicator={false}>
          <ScopeNote {...camera} />
          <RightsList rights={rights} level={plan.grade} onDone={() => setOpen(false)} />
        </ScrollView>
      </Popup>
    </>
  );
}
