import { useCountDown } from '../../core/screen/useCountDown';

/** The time until a moment, within a text: "01:59:59". */
export const Clock = ({ until }: { until?: number }) => useCountDown(until, clockText);

function clockText(left: number) {
  const seconds = Math.ceil(left / 1000);
  const parts = [seconds / 3600, (seconds / 60) % 60, seconds % 60];
  return parts.map((part) => String(Math.floor(part)).padStart(2, '0')).join(':');
}
