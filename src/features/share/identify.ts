import { askedAhead } from '../../core/screen/askedAhead';
import { wasLost } from '../../core/screen/failures';
import { appStore } from '../../core/shell/deviceApp';
import { type Device, deviceOf, rememberDevice } from './device';
import type { DeviceInfo } from './records';
import { shareApi } from './shareApi';

/**
 * What a device is decides on what can be shared of it, and only the cloud knows it for certain. Without an answer
 * nothing can be shared, and the next one who asks tries again.
 */
export const identify = askedAhead(async (device: Device): Promise<{ device: Device; info: DeviceInfo }> => {
  const guess = guessedDetails(device);
  const basics = await shareApi.getDevice(device).catch((reason) => {
    if (wasLost(reason)) throw reason;
  });
  if (basics) rememberDevice(basics);
  const known = deviceOf(appStore.getState().app.extendParam);
  const info = known.kind === 'smart' && basics ? basics : await detailsOf(known);
  return { device: known, info };

  async function detailsOf(known: Device) {
    return (known.kind === device.kind && (await guess)) || shareApi.getDetails(known);
  }
});

/** Mostly the host was right about the kind, and nobody need wait twice. Where it was wrong, nothing comes of it. */
const guessedDetails = async (device: Device) =>
  device.kind === 'smart'
    ? undefined
    : shareApi.getDetails(device, { networkToast: false, deviceGone: false }).catch(() => undefined);
