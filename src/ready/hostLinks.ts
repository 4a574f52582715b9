/*
 * Turns addresses of the host app into functions that take the parameters and send the request.
 * The `mainland` option gives a link another scheme for that edition; links without it keep the
 * address as written. gotoShop spreads the caller's parameters after its own index, so a caller
 * that passes an index replaces the 2.
 */
import { gotoHome, leaving, operation, question, type SmartDevice } from '../core/bridge/operations';
import type { BridgeParams } from '../core/bridge/postNative';

/** What the host app can also be asked. */
export const hostLinks = {
  askToSignIn: operation('quvo://common/pushLogin', { mainland: 'qz:' }),
  bindPhone: operation<BridgeParams>('quvo://common/openNativeBindPhonePage', { mainland: 'qz:' }),
  showLoading: operation<{ message: string }>('quvo://common/showLoading'),
  showTips: operation<{ tips: string }>('quvo://common/showTips'),
  gotoShop: leaving((params: BridgeParams) => gotoHome({ index: '2', ...params })),
  /** The app's home page, at one of its devices. */
  gotoDeviceAtHome: leaving(operation<{ deviceId: string }>('quvo://common/APPGoHome', { mainland: 'qz:' })),
  pushContainer: operation<BridgeParams>('quvo://common/pushTQContainer', { mainland: 'qz:' }),
  hasOtherApp: question<unknown, BridgeParams>('quvo://common/checkThirdAppIsInstall', { mainland: 'qz:' }),
  openDeviceLabel: operation<SmartDevice>('qz://iot/openDeviceLabel'),
  addLinkage: operation<SmartDevice>('quvo://device/addLinkage'),
  openLinkedAlarms: operation<SmartDevice>('quvo://message/apLinked'),
  openCloudPlay: operation<BridgeParams>('quvo://media/openCloudPlay', { mainland: 'qz:' }),
  downloadRecords: operation<BridgeParams>('quvo://media/startDownLoadWithCloudPlay', { mainland: 'qz:' }),
  // The arrow function is needed: openNativeContainer is a const declared further down, and
  // reading it while this object is being built would throw.
  openVideoPage: (param: BridgeParams) => openNativeContainer({ url: '/video/horizonalVideoVC', param }),
  openAlarmReports: (param: BridgeParams) =>
    openNativeContainer({ url: '/message/alarmReportDetailList', param }),
};

/**
 * Shared by the links that differ only in their url. Use it only inside functions that run after
 * the module has loaded.
 */
const openNativeContainer = operation<{ url: string; param: BridgeParams }>(
  'quvo://common/openNativeContainer',
  { mainland: 'qz:' },
);
