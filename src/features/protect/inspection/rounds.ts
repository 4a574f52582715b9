import { timeOfDay } from '../../../core/language/dates';
import type { PlainText } from '../../../service/texts';
import type { Round } from './records';

interface RoundWords {
  name: PlainText;
  report: PlainText;
  elementId: string;
}

/** The inspections of a day, in their order. */
export const roundWords: readonly RoundWords[] = [
  {
    name: 'inspection.home.menu.first',
    report: 'inspection.home.report.first',
    elementId: 'QuvoInspectionHome_firstInspection_458a42',
  },
  {
    name: 'inspection.home.menu.second',
    report: 'inspection.home.report.second',
    elementId: 'QuvoInspectionHome_secondInspection_458a42',
  },
  {
    name: 'inspection.home.menu.third',
    report: 'inspection.home.report.third',
    elementId: 'QuvoInspectionHome_thirdInspection_458a42',
  },
];

/** When a round runs; nothing where it is off. */
export const timeOfRound = ({ reportType, timeTimp }: Round) =>
  reportType === 'notOpen' ? undefined : timeOfDay(timeTimp);
