import settings from 'build-settings';
import { encodeJson } from '../../core/cloud/base64';
import { Post } from '../../core/cloud/devicePost';
import { appStore } from '../../core/shell/deviceApp';

/** Records what a user did in the cloud's event log. A record that does not arrive is lost in silence. */
export async function logEvent(event: object): Promise<void> {
  const { host: cloudHost, username } = appStore.getState().app;
  if (username === settings.guestAccount) return;
  const record = { logsV3: [encodeJson(event)] };
  await Post('v1/log.event.UserEventLogReport', record, { host: logHostOf(cloudHost) }).catch(
    () => undefined,
  );
}

/** `scId` names the screen, `logId` what was pressed there. */
export function logClick(scId: string, logId: string) {
  logEvent({ scId, logId });
}

/** Each test cloud has a log of its own. */
export function logHostOf(cloudHost = ''): string {
  const tests = Object.entries(settings.eventLogHostsOfTests);
  return tests.find(([apiHost]) => cloudHost.includes(apiHost))?.[1] ?? settings.eventLogHost;
}
