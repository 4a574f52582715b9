import settings from 'build-settings';
import { serviceConfig } from '../../core/shell/serviceConfig';

/** Where plans of a level are sold on a marketplace: in Russian only. */
export function marketplacePage(level = 'basic') {
  if (serviceConfig.language.toLowerCase() !== 'ru') return undefined;
  return level === 'plus' ? settings.marketplacePlusPage : settings.marketplaceBasicPage;
}

/** An address of the mainland's cloud, at the host that does the same overseas. */
export function overseasAddress(address: string) {
  const twin = Object.entries(settings.overseasTwins).find(([host]) => address.includes(host));
  return twin ? address.replace(...twin) : address;
}
