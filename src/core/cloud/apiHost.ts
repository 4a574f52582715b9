import settings from 'build-settings';
import { host } from '../bridge/operations';
import { record } from '../shell/record';

/** Where device-side calls go. The mainland's host app names only its own host, which tells the stage it runs on. */
export async function apiHost(accountHost = '') {
  if (!record().mainland) return accountHost;
  const { host: appHost } = await host.getNativeHost();
  if (appHost.includes(settings.mainlandDevelopmentHostName)) return settings.mainlandDevelopmentApiHost;
  if (appHost.includes(settings.mainlandTestHostName)) return settings.mainlandTestApiHost;
  return settings.mainlandApiHost;
}
