import { host } from '../bridge/operations';
import { isAndroid } from './phone';
import type { StartStep } from './start';

/** Only an Android host covers a starting module with a loading view. Refused once, it would hide every screen. */
export const uncover: StartStep = {
  beside: true,
  run: async () => {
    if (isAndroid()) await host.dismissLoading().catch(() => host.dismissLoading());
  },
};

/** Hosts are used to this question from a module that starts. No screen waits for its answer. */
export const readApplication: StartStep = { beside: true, run: () => host.getApplicationInfo() };
