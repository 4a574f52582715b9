import { quietly, type ServicePostOptions } from '../../core/cloud/servicePost';
import { daysIn } from '../../core/language/dates';
import { useLoad } from '../../core/screen/useLoad';
import { Button } from '../../service/components/Button';
import { Footer } from '../../service/components/Footer';
import { planNameOf } from '../../service/planLengths';
import { useScreenView } from '../../service/useScreenView';
import { bringsDetection } from '../plans/detection/begunDetection';
import { DetectionTip } from '../plans/detection/DetectionTip';
import type { Plan } from '../plans/records';
import type { PlanRoutes } from '../plans/routes';
import { readTrialPlan } from '../plans/trial/readTrialPlan';
import { TrialBegun } from '../plans/trial/TrialBegun';
import { useCamera } from '../plans/useCamera';
import { useNavigation, useParams } from './routes';
import { snapshotsApi } from './snapshotsApi';
import { useTexts } from './texts';

/** What has been got for free, mostly for a camera, and the subscriptions that follow it. */
export function SnapshotTrial() {
  const t = useTexts();
  const { popTo } = useNavigation();
  const params = useParams<'FreePayResult'>();
  const camera = useCamera();
  const result = { ...params, ...camera };
  const { answer, failed, reload, look } = useLoad(() => readResult(result));
  const { trial, next = [] } = answer ?? {};

  useScreenView('vFreeTrialResult');

  const shown = ({ grade, serviceTime }: Plan) => ({ level: grade, title: planNameOf(serviceTime) });
  return (
    <TrialBegun
      title="Glintra"
      headline={t('glintra_free_trial_receive_suc')}
      camera={camera.deviceId ? (answer?.device ?? {}) : undefined}
      trial={
        trial && {
          ...shown(trial),
          lines: [
            Boolean(trial.startTime) && { icon: 'calendar', text: `${trial.startTime} – ${trial.endTime}` },
          ],
        }
      }
      next={next.map((plan) => ({
        ...shown(plan),
        after: daysIn(trial?.serviceTime ?? 0),
        at: plan.startTime,
        marks: [t('service.autoPay')],
      }))}
      isLate={failed || (answer !== undefined && !trial)}
      onRetry={reload}
      onLook={() => look(() => readResult(result, quietly))}
      foot={
        <Footer>
          <Button
            onPress={() =>
              camera.deviceId
                ? popTo('DeviceIndex', camera)
                : popTo('AccountIndex', { tablabelIndex: 'waiting' })
            }
            elementId="Glintra_FreePayResult_done_a14a2f"
          >
            {t('common_complete')}
          </Button>
        </Footer>
      }
    >
      <DetectionTip isOn={(trial && bringsDetection(trial)) || undefined} camera={camera} />
    </TrialBegun>
  );
}

/** Without a camera there is only the plan itself to be told of. */
async function readResult(result: PlanRoutes['trialResult'], look?: ServicePostOptions) {
  const { deviceId, channelId, productId } = result;
  if (deviceId) return snapshotsApi.getTrialResult({ deviceId, channelId, productId }, look);
  return { device: undefined, trial: (await readTrialPlan(result, look)).plan, next: [] };
}
