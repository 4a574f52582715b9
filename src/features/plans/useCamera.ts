import { useMemo } from 'react';
import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { routesOf } from '../../core/screen/routesOf';

const { useParams } = routesOf<{ camera: DeviceTriple }>();

/** The camera that a screen was opened for, without what else its route knows. */
export function useCamera(): DeviceTriple {
  const { deviceId, channelId, productId } = useParams<'camera'>();
  return useMemo(() => ({ deviceId, channelId, productId }), [deviceId, channelId, productId]);
}
