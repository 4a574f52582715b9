import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { sendDeviceServiceManagementView } from '../../../core/reports/analytics';
import { useLoad } from '../../../core/screen/useLoad';
import { isRunning, keyOf, tripleOf } from '../../plans/cameras';
import type { KeptCamera } from '../../plans/keptPlans';
import { planStore, useKeptCamera } from '../../plans/planCache';
import { plansApi } from '../../plans/plansApi';
import { serviceApi } from './serviceApi';

/** How a camera is protected: what the phone knows of it at once, and soon what the cloud says. */
export function useCameraService(camera: DeviceTriple, enterFrom: string) {
  const isScanned = isScan(enterFrom);
  const key = keyOf(camera);
  const kept = useKeptCamera(camera);
  const keep = (news: Partial<KeptCamera>) => planStore.dispatch.planCache.keepCamera({ ...news, camera });
  const { answer, ...loaded } = useLoad(() => loadService(camera, enterFrom), {
    about: key,
    keep,
  });
  useLoad(() => loadWeek(camera), { about: key, keep });
  // A code may be on a camera that somebody else owns by now.
  const isKnown = kept?.service !== undefined && (!isScanned || answer !== undefined);
  return { ...loaded, news: answer?.service, shown: isKnown ? kept : undefined };
}

const isScan = (enterFrom: string) => enterFrom.includes('scan');

const questionFor = (camera: DeviceTriple, enterFrom: string) => ({
  ...camera,
  enterFrom: isScan(enterFrom) ? 'QrCode' : enterFrom,
});

export const askServiceAhead = ({ enter_from = '', ...camera }: DeviceTriple & { enter_from?: string }) =>
  plansApi.getService.ahead(questionFor(tripleOf(camera), enter_from));

async function loadService(camera: DeviceTriple, enterFrom: string) {
  const service = await plansApi.getService(questionFor(camera, enterFrom));
  const { strategyStatus, strategyList: [plan] = [], freeStrategyStatus, fourBall } = service;
  const mayTry = !isRunning(service) && freeStrategyStatus === 'existNotUsed' && !fourBall;
  const offer = mayTry ? await readTrial(camera) : { trialDays: undefined };
  sendDeviceServiceManagementView({
    stay_time: 0,
    v_screen_name: 'vDeviceServiceManagement',
    v_service_status: strategyStatus,
    v_service_level: plan?.grade,
    v_is_renew: plan?.renewFlag,
    v_service_type: 'VIP',
  });
  return { service, ...offer };
}

/** Where nobody says how long it would last, it is offered as before. */
const readTrial = (camera: DeviceTriple) =>
  serviceApi.getTrialDays(camera).then(
    (trialDays) => ({ trialDays }),
    () => ({}),
  );

async function loadWeek(camera: DeviceTriple) {
  const { useSpace = 0, recordCnt = 0 } = await serviceApi.getWeek(camera);
  return { week: { useSpace, recordCnt } };
}
