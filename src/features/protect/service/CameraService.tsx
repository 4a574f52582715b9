import { useEffect } from 'react';
import { failureOf } from '../../../core/screen/failures';
import { useMoveOn } from '../../../core/screen/useMoveOn';
import { Screen } from '../../../service/components/Screen';
import { CameraPage } from '../../plans/camera/CameraPage';
import { useCamera } from '../../plans/useCamera';
import { useNavigation, useParams } from '../routes';
import { ServedBlocks } from './ServedBlocks';
import { ServiceNews } from './ServiceNews';
import { useCameraService } from './useCameraService';

const deviceGone = 12100;

/** How a camera is protected, and where to go from there. */
export function CameraService() {
  const { replace } = useNavigation();
  const moveOn = useMoveOn();
  const { enter_from = '' } = useParams<'QuvoProtectServiceDetail'>();
  const triple = useCamera();
  const own = useCameraService(triple, enter_from);
  const { shown, news, reason } = own;

  useEffect(() => {
    const isGone = failureOf(reason).code === deviceGone;
    if (isGone && enter_from.includes('scan')) {
      moveOn(() => replace('QuvoProtectIndex', { tablabelIndex: 'using' }));
    }
  });

  const { service } = shown ?? {};
  if (!service) return <Screen shows={{ ...own, answer: service }} />;

  const { strategyList: [plan] = [], deviceInfo = {} } = service;
  const level = (plan?.grade ?? '').toLowerCase();
  const camera = { ...triple, velkaroPaasFlag: deviceInfo.velkaroPaasFlag };
  return (
    <CameraPage
      service={service}
      trialDays={shown?.trialDays}
      camera={triple}
      ground={`bg_guanliye_${level || 'basic'}-min.png`}
      over={news && <ServiceNews service={news} camera={camera} />}
    >
      <ServedBlocks service={service} week={shown?.week} level={level} camera={camera} />
    </CameraPage>
  );
}
