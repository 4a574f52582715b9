import { planLevelOf } from '../../../service/planLevels';
import type { Plan } from '../records';

/** Puts one of the user's plans before another. */
export type PlanSort = (one: Plan, other: Plan) => number;

export const renewingFirst: PlanSort = (one, other) => Number(other.renewFlag) - Number(one.renewFlag);

export const higherFirst: PlanSort = (one, other) =>
  planLevelOf(one.grade).order - planLevelOf(other.grade).order;

/** As the cloud has them. */
export const asTold: PlanSort = () => 0;
