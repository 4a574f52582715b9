import { listText } from '../../core/language/commonTexts';
import { planNameOf } from '../../service/planLengths';
import { t } from '../../service/texts';
import { isUnpaid, seatsText } from './cameras';
import type { PlanLine } from './PlanCard';
import { product } from './product';
import type { Plan } from './records';

/** How many cameras a plan covers, and how many it could. */
const seatsLine = (plan: Plan): PlanLine => ({
  icon: 'camera',
  text: t('common_named_value', { name: t('service_voucher_number_of_cameras'), value: seatsText(plan) }),
});

const fewDays = 7;

export const expiredText = (date?: string) =>
  date ? t('service.status.expiredOn', { date }) : t('service.status.expired');

/** How long a plan lasts: until when it was paid, or when it is paid again. */
export function timeLines(plan: Plan): PlanLine[] {
  const { renewFlag, nextDeductTime, startTime, endTime, strategyStatus, remaindDays } = plan;
  if (isUnpaid(plan)) return [{ icon: 'calendar', text: expiredText(endTime), strong: true }];
  if (renewFlag) {
    const date = nextDeductTime || endTime;
    return date ? [{ icon: 'calendar', text: t('service.next.deduction', { date }) }] : [];
  }
  const days = strategyStatus === 'expired' ? 0 : remaindDays;
  const lines: PlanLine[] = [];
  if (startTime && endTime) lines.push({ icon: 'calendar', text: `${startTime} – ${endTime}` });
  if (days !== undefined) {
    lines.push({ icon: 'timeLeft', text: t('service.canUseTime', { days }), strong: days < fewDays });
  }
  return lines;
}

/** The same beside a picture of the plan's seats, where nobody is told that 0 days are left of a plan that runs. */
export const timeBesideSeats = (plan: Plan) =>
  timeLines({ ...plan, remaindDays: plan.remaindDays || undefined });

/** What tells a plan from others in a sentence: "Plus, Yearly Plan". */
export const nameOfPlan = ({ grade, serviceTime }: Plan) =>
  listText([product().levelName(grade), planNameOf(serviceTime)].filter(Boolean));

/** What is special about a plan. */
const marksOf = ({ renewFlag, freeFlag }: Plan) => [
  ...(renewFlag ? [t('service.type.autorenew')] : []),
  ...(freeFlag ? [t('service.type.ontrial')] : []),
];

/** What the card of a user's own plan says. */
export const ownPlan = (plan: Plan) => ({
  level: plan.grade,
  title: planNameOf(plan.serviceTime),
  marks: marksOf(plan),
  lines: [seatsLine(plan), ...timeLines(plan)],
});
