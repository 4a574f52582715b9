import { host } from '../../core/bridge/operations';
import { loading } from '../../core/ui/loading';
import { payerStore } from './payer';
import { tellNotOpened } from './tellNotOpened';

/** Opens one of the cloud's web pages about plans and their payment. */
export async function openCloudPage(path: string) {
  const address = await loading.during(payerStore.dispatch.payer.pageAt(path));
  await host.openUrl(address).catch(tellNotOpened);
}
