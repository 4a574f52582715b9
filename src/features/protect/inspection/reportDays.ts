import type { PastReport } from './records';

export const headingHeight = 48;
export const rowHeight = 92;
const gap = 12;

export interface ReportDay {
  day: string;
  reports: PastReport[];
  /** Where it begins among the days, so that a far one can be gone to unseen. */
  top: number;
  height: number;
}

/** The reports by their days, in the order in which the cloud names them. */
export function daysOf(reports: PastReport[]) {
  const days: ReportDay[] = [];
  for (const report of reports) {
    const day = report.time?.slice(0, 10) ?? '--';
    const same = days.find((other) => other.day === day);
    if (same) same.reports.push(report);
    else days.push({ day, reports: [report], top: 0, height: 0 });
  }
  let top = 0;
  for (const day of days) {
    day.top = top;
    day.height = headingHeight + day.reports.length * rowHeight + gap;
    top += day.height;
  }
  return days;
}
