import { Wheels } from '../../core/ui/Wheels';
import { useTexts } from '../texts';

export type HourAndMinute = [hour: number, minute: number];

interface TimeWheelsProps {
  value: HourAndMinute;
  onChange: (value: HourAndMinute) => void;
  /** A length of time instead of a time of day. */
  duration?: boolean;
}

/** A wheel for the hour and one for the minute, to stand in a page or a sheet. */
export function TimeWheels({ value, onChange, duration = false }: TimeWheelsProps) {
  return (
    <Wheels
      {...useTimeColumns(duration)}
      values={value}
      onChange={([hour, minute]) => onChange([hour, minute])}
    />
  );
}

export function useTimeColumns(duration: boolean) {
  const t = useTexts();
  const [hour, minute] = [t('timing:hour'), t('timing:minute')];
  return {
    separator: duration ? undefined : ':',
    columns: [
      { choices: numbers(0, 23), label: hour, unit: duration ? hour : undefined },
      {
        choices: numbers(0, 59, duration ? 1 : 2),
        label: minute,
        unit: duration ? minute : undefined,
      },
    ],
  };
}

const numbers = (first: number, last: number, digits = 1) =>
  Array.from({ length: last - first + 1 }, (_, index) => ({
    value: first + index,
    label: String(first + index).padStart(digits, '0'),
  }));
