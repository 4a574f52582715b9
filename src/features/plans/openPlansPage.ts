import { host } from '../../core/bridge/operations';
import { record } from '../../core/shell/record';
import { serviceConfig } from '../../core/shell/serviceConfig';
import { loading } from '../../core/ui/loading';
import { pageQuery } from '../../service/pageQuery';
import { payerStore } from '../payment/payer';
import { tellNotOpened } from '../payment/tellNotOpened';

/** Opens one of the cloud's pages about plans in the user's language. */
export async function openPlansPage(page: 'switchDetail' | 'faq', values: object = {}) {
  const pages = await loading.during(payerStore.dispatch.payer.pagesHost());
  const lan = record().texts.codeOf(serviceConfig.language);
  const folder = `${pages}/webFront/Base_vividazadevevar/quvoProtect`;
  await host.openUrl(`${folder}/${page}?${pageQuery({ ...values, lan })}`).catch(tellNotOpened);
}
