/*
 * Shows one earlier inspection and lets the user step through the others of the same day. The time
 * in the route picks the day to load and the first report to show; from the first step on, a
 * requestId picks it instead.
 */
import { useState } from 'react';
import { minuteText } from '../../../core/language/dates';
import { useLoad } from '../../../core/screen/useLoad';
import { EmptyView } from '../../../core/ui/EmptyView';
import { Screen } from '../../../service/components/Screen';
import { useTexts } from '../../../service/texts';
import { useStay } from '../../../service/useStay';
import { useCamera } from '../../plans/useCamera';
import { useParams } from '../routes';
import { inspectionApi } from './inspectionApi';
import { RunReport } from './RunReport';
import type { Run } from './records';
import { reportPages } from './reportPages';

/** An earlier inspection, with the way to the others of its day. */
export function ReportDetail() {
  const t = useTexts();
  const camera = useCamera();
  const { time } = useParams<'QuvoReportDetail'>();
  // '2024-03-05 13:00:00' gives '2024-03-05'.
  const [day] = time.split(' ');
  // An id and not a position, so the same inspection stays on screen if a reload brings the list
  // with more entries.
  const [chosen, setChosen] = useState<string>();
  const reports = useLoad(() => inspectionApi.getDay(camera, day));
  const { answer: runs, reload } = reports;
  useStay('vDeviceHealthReportDetail');
  // Not every inspection has a time.
  const isShown = ({ createTime, reports: [{ requestId }] }: Run) =>
    chosen ? requestId === chosen : createTime === time;
  // findIndex gives -1 where nothing matches, and that becomes 0, the first inspection of the day.
  // An empty day leaves run undefined and shows the empty view.
  const at = Math.max(runs?.findIndex(isShown) ?? 0, 0);
  const run = runs?.[at];
  // Past either end there is no next inspection, so the arrow gets undefined instead of a handler.
  const stepTo = (index: number) => {
    const next = runs?.[index];
    return next && (() => setChosen(next.reports[0].requestId));
  };
  return (
    <Screen
      title={t('inspection.list.report.title')}
      note={t('inspection.list.report.notice')}
      shows={reports}
    >
      {run ? (
        <RunReport
          title={t('inspection.report.of', { time: minuteText(run.createTime) || '--:--' })}
          page={reportPages.past}
          onBefore={stepTo(at - 1)}
          onAfter={stepTo(at + 1)}
          run={run}
          onFeedback={reload}
        />
      ) : (
        <EmptyView title={t('inspection.home.no.report')} />
      )}
    </Screen>
  );
}
