import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { host } from '../../core/bridge/operations';
import { record } from '../../core/shell/record';
import { serviceConfig } from '../../core/shell/serviceConfig';
import { loading } from '../../core/ui/loading';
import { pageQuery } from '../../service/pageQuery';
import { payerStore } from '../payment/payer';
import { tellNotOpened } from '../payment/tellNotOpened';
import { product } from './product';

/** The page that says why the AI may have told nothing. */
export async function openDetectionHelp(camera: DeviceTriple, velkaroPaasFlag?: unknown) {
  const pages = await loading.during(payerStore.dispatch.payer.pagesHost());
  const { deviceId, channelId, productId } = camera;
  const lan = record().texts.codeOf(serviceConfig.language);
  const chargeType = product().goodsType;
  const query = pageQuery({ chargeType, velkaroPaasFlag, deviceId, channelId, productId, lan });
  const folder = `${pages}/webFront/Base_vividazadevevar/quvoProtect`;
  await host.openUrl(`${folder}/switchDetail?${query}`).catch(tellNotOpened);
}
