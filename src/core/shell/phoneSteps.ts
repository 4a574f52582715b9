import { host } from '../bridge/operations';
import { isAndroid } from './phone';
import type { StartStep } from './start';

/** Only an Android host covers a starting module with a loading view. */
export const uncover: StartStep = {
  beside: true,
  run: async () => {
    if (isAndroid()) await host.dismissLoading();
  },
};

export const readApplication: StartStep = { run: () => host.getApplicationInfo() };
