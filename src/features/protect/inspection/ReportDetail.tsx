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
import { reportPages } from './reportPages';

/** An earlier inspection, with the way to the others of its day. */
export function ReportDetail() {
  const t = useTexts();
  const camera = useCamera();
  const { time } = useParams<'QuvoReportDetail'>();
  const [day] = time.split(' ');
  const [shown, setShown] = useState(time);
  const reports = useLoad(() => inspectionApi.getDay(camera, day));
  const { answer: runs, reload } = reports;
  useStay('vDeviceHealthReportDetail');
  const at = Math.max(runs?.findIndex(({ createTime }) => createTime === shown) ?? 0, 0);
  const run = runs?.[at];
  const stepTo = (index: number) => {
    const next = runs?.[index];
    return next && (() => setShown(next.createTime));
  };
  return (
    <Screen
      title={t('inspection.list.report.title')}
      note={t('inspection.list.report.notice')}
      shows={reports}
    >
      {run ? (
        <RunReport
          title={t('inspection.report.of', { time: minuteText(run.createTime) })}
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
