import type { ParamListBase } from '@react-navigation/native';
import { record, type ServiceRecord } from '../../core/shell/record';

/** What makes the plans of a module its own. The screens and rules of plans ask this, never which module they run in. */
export interface PlanProduct {
  /** The family of the cloud's calls that know the plans. */
  calls: 'vas.protect' | 'vas.glintra';
  /** What the cloud calls the goods, and the orders of them. */
  goodsType: 'vipStrategy' | 'glintraStrategy';
  /** A plan that brings AI detection switches it on in the cameras that can do it. */
  switchesDetectionOn?: boolean;
}

export interface PlansRecord<Routes extends ParamListBase = ParamListBase> extends ServiceRecord<Routes> {
  plans: PlanProduct;
}

export const product = () => record<PlansRecord>().plans;
