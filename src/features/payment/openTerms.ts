import { serviceConfig } from '../../core/shell/serviceConfig';
import { openCloudPage } from './openCloudPage';

/** The terms of the service in the user's language, as far as they exist in it. */
export const openTerms = () =>
  openCloudPage(`cloudStorage/cloudService/cloudservice_${pageOf(serviceConfig.language)}.html`);

const pages = 'bg cs da de es fi fr hu it nl pl pt ru sk sr uk'.split(' ');
const named: Record<string, string> = { ja: 'jp', sv: 'se', vi: 'vn' };

function pageOf(hostLanguage: string) {
  const language = hostLanguage.slice(0, 2).toLowerCase();
  return named[language] ?? (pages.includes(language) ? language : 'enUS');
}
