import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { openPlansPage } from '../openPlansPage';
import { product } from '../product';

/** What the page is told of a camera: in some places also whether it is the maker's own. */
export type HelpedCamera = DeviceTriple & { velkaroPaasFlag?: unknown };

/** The page that says why the AI may have told nothing. */
export const openDetectionHelp = (camera: HelpedCamera) =>
  openPlansPage('switchDetail', { chargeType: product().goodsType, ...camera });
