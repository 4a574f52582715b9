import { useMemo } from 'react';
import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { routesOf } from '../../core/screen/routesOf';
import { tripleOf } from './cameras';

const { useParams } = routesOf<{ camera: DeviceTriple }>();

/** The camera that a screen was opened for, as the cloud names it: hosts have words of their own for what isn't there. */
export function useCamera(): DeviceTriple {
  const { deviceId, channelId, productId } = useParams<'camera'>();
  return useMemo(() => tripleOf({ deviceId, channelId, productId }), [deviceId, channelId, productId]);
}
