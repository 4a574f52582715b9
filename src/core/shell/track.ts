import { NativeModules } from 'react-native';
import { record } from './record';

export function track(event: object) {
  NativeModules.WYAnalytics?.track('Tracking', event);
}

/** Tells the host's analytics of an event, with the module that it happened in. */
export function trackData(event: object) {
  const { name: tq_name, version: tq_version } = record().reportsAs;
  track({ ...event, tq_version, tq_name });
}
