import { NativeModules } from 'react-native';
import { record } from '../shell/record';

export function track(event: object) {
  NativeModules.WYAnalytics?.track('Tracking', event);
}

/** Tells the host's analytics of an event. Modules that report what their users do say which they are. */
export function trackData(event: object) {
  const { events, reportsAs } = record();
  track({ ...event, ...(events && { tq_version: reportsAs.version, tq_name: reportsAs.name }) });
}
