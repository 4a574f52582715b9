import { useEffect } from 'react';
import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { sendDeviceServiceManagementView } from '../../../core/reports/analytics';
import { failureOf } from '../../../core/screen/failures';
import { useLoad } from '../../../core/screen/useLoad';
import { useMoveOn } from '../../../core/screen/useMoveOn';
import { cloudPicture } from '../../../pictures/names';
import { Screen } from '../../../service/components/Screen';
import { CameraPage } from '../../plans/camera/CameraPage';
import { isRunning, keyOf, tripleOf } from '../../plans/cameras';
import type { KeptCamera } from '../../plans/keptPlans';
import { planStore, useKeptCamera } from '../../plans/planCache';
import { plansApi } from '../../plans/plansApi';
import { trialDaysOf } from '../../plans/trial/trial';
import { useCamera } from '../../plans/useCamera';
import { useNavigation, useParams } from '../routes';
import { ServedBlocks } from './ServedBlocks';
import { ServiceNews } from './ServiceNews';
import { serviceApi } from './serviceApi';

const deviceGone = 12100;

/** How a camera is protected, and where to go from there: what the phone knows at once, and soon what the cloud says. */
export function CameraService() {
  const { replace } = useNavigation();
  const moveOn = useMoveOn();
  const { enter_from = '' } = useParams<'QuvoProtectServiceDetail'>();
  const triple = useCamera();
  const { service, trialDays, week } = useKeptCamera(triple) ?? {};
  const about = keyOf(triple);
  const keep = (news: Partial<KeptCamera>) =>
    planStore.dispatch.planCache.keepCamera({ ...news, camera: triple });
  const reading = useLoad(() => loadService(triple, enter_from), { about, keep });
  useLoad(() => loadWeek(triple), { about, keep });
  const news = reading.answer?.service;
  // A code may be on a camera that somebody else owns by now, or nobody.
  const isScanned = isScan(enter_from);

  useEffect(() => {
    const isGone = failureOf(reading.reason).code === deviceGone;
    if (isGone && isScanned) moveOn(() => replace('QuvoProtectIndex', { tablabelIndex: 'using' }));
  });

  if (!service || (isScanned && !news)) return <Screen shows={{ ...reading, answer: undefined }} />;

  const { strategyList: [plan] = [], deviceInfo = {} } = service;
  const level = (plan?.grade ?? '').toLowerCase();
  const camera = { ...triple, velkaroPaasFlag: deviceInfo.velkaroPaasFlag };
  return (
    <CameraPage
      service={service}
      trialDays={trialDays}
      camera={triple}
      ground={cloudPicture(`bg_guanliye_${level || 'basic'}`)}
      over={news && <ServiceNews service={news} camera={camera} />}
    >
      <ServedBlocks service={service} week={week} level={level} camera={camera} />
    </CameraPage>
  );
}

export const askServiceAhead = ({ enter_from = '', ...camera }: DeviceTriple & { enter_from?: string }) =>
  plansApi.getService.ahead(questionFor(tripleOf(camera), enter_from));

const isScan = (enterFrom: string) => enterFrom.includes('scan');

const questionFor = (camera: DeviceTriple, enterFrom: string) => ({
  ...camera,
  enterFrom: isScan(enterFrom) ? 'QrCode' : enterFrom,
});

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
  plansApi.getTrial(camera).then(
    (trial) => ({ trialDays: trialDaysOf(trial) }),
    () => ({}),
  );

async function loadWeek(camera: DeviceTriple) {
  const { useSpace = 0, recordCnt = 0 } = await serviceApi.getWeek(camera);
  return { week: { useSpace, recordCnt } };
}
