import { planNameOf } from '../../service/planLengths';
import { PlanCard, type PlanCardProps } from './PlanCard';
import { marksOf, seatsLine, timeLines } from './planLines';
import type { Plan } from './records';

/** A plan that the user has. */
export const OwnPlanCard = ({ plan, ...card }: { plan: Plan } & Omit<PlanCardProps, 'level' | 'title'>) => (
  <PlanCard
    level={plan.grade || plan.level}
    title={planNameOf(plan.serviceTime)}
    marks={marksOf(plan)}
    lines={[seatsLine(plan), ...timeLines(plan)]}
    {...card}
  />
);
