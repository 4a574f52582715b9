/*
 * Picks two times of day in one set of wheels and reports both whenever either changes. The pairs
 * are flattened for the wheels and split again on the way out, so [7, 5] and [18, 30] travel as
 * [7, 5, 18, 30]; columns, values and the callback must keep that order.
 */
import { Wheels } from '../../core/ui/Wheels';
import { type HourAndMinute, useTimeColumns } from '../../device/components/TimeWheels';
import { useTexts } from './texts';

export interface PeriodWheelsProps {
  from: HourAndMinute;
  to: HourAndMinute;
  onChange: (from: HourAndMinute, to: HourAndMinute) => void;
}

/** Four wheels for a time of day at which something begins, and one at which it ends. */
export function PeriodWheels({ from, to, onChange }: PeriodWheelsProps) {
  const t = useTexts();
  const { columns } = useTimeColumns(false);
  // Both sides reuse the same columns, so the side's name goes into each label to tell them apart.
  const sides = [t('period_from'), t('period_to')].flatMap((name) =>
    columns.map((column) => ({ ...column, label: t('common_named_value', { name, value: column.label }) })),
  );
  return (
    <Wheels
      columns={sides}
      separator={[':', '–', ':']}
      values={[...from, ...to]}
      onChange={([hour, minute, lastHour, lastMinute]) => onChange([hour, minute], [lastHour, lastMinute])}
    />
  );
}
