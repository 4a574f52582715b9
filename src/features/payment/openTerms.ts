import { host } from '../../core/bridge/operations';
import { serviceConfig } from '../../core/shell/serviceConfig';
import { loading } from '../../core/ui/loading';
import { payerStore } from './payer';
import { tellNotOpened } from './tellNotOpened';

/** The terms of the service in the user's language, as far as they exist in it. */
export async function openTerms() {
  const pages = await loading.during(payerStore.dispatch.payer.pagesHost());
  const folder = `${pages}/webFront/Base_vividazadevevar/cloudStorage/cloudService`;
  await host.openUrl(`${folder}/cloudservice_${pageOf(serviceConfig.language)}.html`).catch(tellNotOpened);
}

const pages = 'bg cs da de es fi fr hu it nl pl pt ru sk sr uk'.split(' ');
const named: Record<string, string> = { ja: 'jp', sv: 'se', vi: 'vn' };

function pageOf(hostLanguage: string) {
  const language = hostLanguage.slice(0, 2).toLowerCase();
  return named[language] ?? (pages.includes(language) ? language : 'enUS');
}
