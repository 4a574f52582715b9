import { PlanCard, type PlanCardProps } from './PlanCard';
import { ownPlan } from './planLines';
import type { Plan } from './records';

/** A plan that the user has. */
export const OwnPlanCard = ({ plan, ...card }: { plan: Plan } & Omit<PlanCardProps, 'level' | 'title'>) => (
  <PlanCard {...ownPlan(plan)} {...card} />
);
