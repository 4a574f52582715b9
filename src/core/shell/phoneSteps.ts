import { host } from '../bridge/operations';
import { isAndroid } from '../phone/system';
import type { StartStep } from './start';

/** Android hosts cover a starting module with a loading view. A second try keeps it from hiding every screen. */
export const uncover: StartStep = {
  beside: true,
  run: async () => {
    if (isAndroid()) await host.dismissLoading().catch(() => host.dismissLoading());
  },
};

/** Host apps expect a starting module to ask this. Its answer is not used. */
export const readApplication: StartStep = { beside: true, run: () => host.getApplicationInfo() };
