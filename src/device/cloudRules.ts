import type { DeviceCloudRules } from '../core/cloud/devicePost';

const aboutCloud: DeviceCloudRules = {
  repeatsOnClockSkew: true,
  explainsRefusals: true,
  closesWithoutDevice: true,
  timeLimit: 30_000,
};

const shareCloud: DeviceCloudRules = { ...aboutCloud, tellsUser: true, showsCloudMessages: true };

const homesCloud: DeviceCloudRules = {
  repeatsOnClockSkew: true,
  alwaysSends: (device) => device,
  showsCloudMessages: true,
  closesWithoutDevice: true,
  timeLimit: 30_000,
};

const groupCloud: DeviceCloudRules = {
  alwaysSends: (device) => ({ ...device, groupControlFlg: 1 }),
  showsNetworkFailure: 'alone',
  closesWithoutDevice: true,
  timeLimit: 30_000,
};

const panelCloud: DeviceCloudRules = {
  alwaysSends: (device) => device,
  showsNetworkFailure: 'beside',
  timeLimit: 60_000,
};

/** How the device-side modules deal with the cloud, by the name of their folder. */
export const deviceCloudRules = {
  about: aboutCloud,
  share: shareCloud,
  homes: homesCloud,
  group: groupCloud,
  panel: panelCloud,
};
