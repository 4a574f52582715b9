import { NativeModules } from 'react-native';

export function clickProps(_elementId?: string): object | undefined {
  return undefined;
}

/** A browser has no click tracking that looks at views, so the press is told to the host's analytics module. */
export function reportClick(elementId?: string) {
  if (elementId) NativeModules.WYAnalytics?.track('Click', { $element_id: elementId });
}
