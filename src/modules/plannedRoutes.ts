import type { Route } from '../core/shell/record';
import { PlannedScreen } from './PlannedScreen';

export function plannedRoutes(...names: string[]): Record<string, Route> {
  return Object.fromEntries(names.map((name) => [name, { component: PlannedScreen }]));
}
