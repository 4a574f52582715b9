import type { DeviceTriple } from '../bridge/hostRecords';
import { switchLanguage } from '../language/texts';
import { storage } from '../phone/storage';
import { isAndroid } from '../phone/system';
import { launchIn } from './launchValues';
import { hasSeveralLenses } from './lenses';
import { openAt } from './navigation';
import { readServiceAccount, serviceConfig } from './serviceConfig';
import type { LaunchParams, StartStep } from './start';
import { whenRestored } from './store';

/** The launch values reach every screen of a service-side module as its route's parameters. */
export const readServiceLaunch: StartStep = {
  run(launch) {
    const values = serviceLaunchValues(launch);
    serviceConfig.launch = values;
    serviceConfig.enterFrom = values.enter_from ?? '';
  },
};

/** Lets the host open another screen than the entry's own. */
export const openLaunchedRoute: StartStep = {
  run({ initialRouteName }) {
    if (initialRouteName) openAt(initialRouteName);
  },
};

/** The first screen finds what the phone has kept since the last time. */
export const restoreCache: StartStep = { beside: true, firstScreen: 'waits', run: whenRestored };

export const readAccount: StartStep = { firstScreen: 'needs', run: readServiceAccount };

export const speakHostLanguage: StartStep = {
  firstScreen: 'needs',
  run: () => switchLanguage(serviceConfig.language),
};

/** A camera with several lenses has one service for all of them, kept under its first channel. */
export function joinLenses({ sinceHost }: { sinceHost: string }): StartStep {
  return {
    firstScreen: 'waits',
    async run() {
      const launch = serviceConfig.launch as Partial<DeviceTriple>;
      if (await hasSeveralLenses(launch, sinceHost)) serviceConfig.launch = { ...launch, channelId: '0' };
    },
  };
}

/** Removes what a purchase left behind for its way back into the app. */
export const forget =
  (...keys: string[]) =>
  () =>
    Promise.all(keys.map(storage.delete));

type ServiceLaunch = Record<string, unknown> & { enter_from?: string };

function serviceLaunchValues(launch: LaunchParams): ServiceLaunch {
  const values: ServiceLaunch = launchIn(launch, { encoded: !isAndroid() });
  return { ...values, enter_from: launch.enter_from || values.enter_from };
}
