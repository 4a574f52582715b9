import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { host } from '../../../core/bridge/operations';
import { dayOf } from '../../../core/language/dates';
import type { PlainText } from '../../../service/texts';

interface MoreRight {
  text: PlainText;
  picture: 'cloudstorage' | 'share' | 'SDcard' | 'report' | 'shijian';
  /** Opens a page of the host app, or of another module. */
  open: (camera: DeviceTriple) => Promise<unknown>;
}

/** What a plan brings that is to be found elsewhere in the app, by the types of rights. */
export const moreRights: Readonly<Record<string, MoreRight | undefined>> = {
  storageStrategy: {
    text: 'service.cloudstorage.viewing',
    picture: 'cloudstorage',
    open: (camera) => host.openVideo({ queryType: '2', querySubType: '0', ...camera }),
  },
  deviceShareStrategy: {
    text: 'service.device.sharing',
    picture: 'share',
    open(camera) {
      const launch = JSON.stringify(camera);
      return host.startModule({ mk: 'deviceShare', mn: 'ShareList', ext: launch, extendParam: launch });
    },
  },
  localRecordDownload: {
    text: 'service.SDcard.download',
    picture: 'SDcard',
    open: (camera) => host.openVideo({ queryType: '0', querySubType: '0', ...camera }),
  },
  securityReportStrategy: {
    text: 'service.safety.report',
    picture: 'report',
    open: ({ deviceId, channelId, productId }) => host.openSecurityReport({ deviceId, channelId, productId }),
  },
  humanAlarmStrategy: {
    text: 'service.enrichment.important.events',
    picture: 'shijian',
    open: (camera) =>
      host.openDailyView({
        ...camera,
        queryDateString: dayOf(new Date()).replaceAll('-', ''),
        labelTypes: ['allAlarm'],
      }),
  },
};
