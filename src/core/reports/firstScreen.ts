import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { host } from '../bridge/operations';
import { openingRoute } from '../shell/navigation';
import { record } from '../shell/record';
import type { LaunchParams } from '../shell/start';
import { isAtLeast } from '../shell/versions';
import { trackData } from './track';

interface Opening {
  at: number;
  /** How long the module's scripts took to start. */
  boot: number;
  launch: LaunchParams;
}

/** The opening whose first screen is still to come. */
let opening: Opening | undefined;

export function beginTiming(launch: LaunchParams) {
  const { __BUNDLE_START_TIME__: begun = 0 } = globalThis as { __BUNDLE_START_TIME__?: number };
  opening = { at: Date.now(), boot: Math.round(performance.now() - begun), launch };
}

/** Tells the host's analytics how long the user waited, when this is the first screen that they can use. */
export function useFirstScreen(screenName: string, isUsable = true) {
  // Where the user only came later, the time until then was partly theirs.
  const isFirst = useRoute().name === openingRoute();
  useEffect(() => {
    if (!isUsable || !isFirst || !opening) return;
    const timing = timingOf(opening, screenName);
    opening = undefined;
    report(timing).catch(() => undefined);
  }, [isUsable, isFirst, screenName]);
}

function timingOf(
  { at, boot, launch: { downLoadTimeMillis, passName = 'cache' } }: Opening,
  screen_name: string,
) {
  const timestamp = Date.now();
  return {
    timestamp,
    event_id: 'f_view_homeScreen',
    screen_name,
    time_to_boot_js_millis: boot,
    time_to_render_millis: timestamp - at,
    time_to_first_contentful_paint: boot + Number.parseInt(downLoadTimeMillis || '0', 10),
    render_pass_name: passName,
  };
}

/** Older host apps do not expect these reports. */
async function report(timing: object) {
  const { timesFirstScreenAs: module, reportsAs, mainland } = record();
  if (!module) return;
  const { appVersion = '' } = await host.getApplicationInfo();
  if (!appVersion || !isAtLeast(mainland ? '7.6.0' : '6.11.0', appVersion)) return;
  trackData({ ...timing, module, bundle_version: reportsAs.version });
}
