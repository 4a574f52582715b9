import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { sendScreenView } from '../../../core/reports/analytics';
import { useFirstScreen } from '../../../core/reports/firstScreen';
import { useLoad } from '../../../core/screen/useLoad';
import { Screen } from '../../../service/components/Screen';
import { CameraPage } from '../../plans/camera/CameraPage';
import { isRunning, keyOf } from '../../plans/cameras';
import { planStore, useKeptCamera } from '../../plans/planCache';
import { plansApi } from '../../plans/plansApi';
import { useCamera } from '../../plans/useCamera';
import { snapshotsApi } from '../snapshotsApi';
import { ServedBlocks } from './ServedBlocks';
import { SnapshotsGuide } from './SnapshotsGuide';

const screenName = 'vDeviceServiceManagement';

/** How the cloud keeps a camera's snapshots, and where to go from there. */
export function CameraSnapshots() {
  const triple = useCamera();
  const { service, trialDays, canBuy = false, week } = useKeptCamera(triple) ?? {};
  const about = keyOf(triple);
  const { keepCamera } = planStore.dispatch.planCache;
  // Nobody waits for what could be had: it is shown once it is there. Only the cloud's no keeps the shop closed.
  useLoad(() => snapshotsApi.getOffer(triple), {
    about,
    keep: (offer) => keepCamera({ camera: triple, ...offer }),
    onFailure: () => keepCamera({ camera: triple, canBuy: true }),
  });
  const news = useLoad(() => loadService(triple), {
    about,
    keep: (service) => keepCamera({ camera: triple, service }),
  });
  useFirstScreen('DeviceIndex', news.answer !== undefined);
  if (!service) return <Screen shows={{ ...news, answer: service }} />;

  return (
    <CameraPage
      service={service}
      trialDays={trialDays}
      canBuy={canBuy}
      camera={triple}
      ground="deviceIndexBg"
      offer="Glintra"
      over={news.answer && isRunning(service) && <SnapshotsGuide />}
    >
      <ServedBlocks service={service} week={week} camera={triple} />
    </CameraPage>
  );
}

async function loadService(camera: DeviceTriple) {
  const service = await plansApi.getService(camera);
  const { strategyStatus, strategyList: [plan] = [] } = service;
  sendScreenView({
    v_screen_name: screenName,
    v_service_status: strategyStatus,
    v_service_level: plan?.grade,
    v_is_renew: plan?.renewFlag,
  });
  return service;
}
