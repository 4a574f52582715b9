import type { IotNotice } from '../bridge/iotNotices';
import { reportError } from '../reports/errorReports';
import { record } from './record';

type Receiver = (notice: IotNotice) => void;

let receivers: Receiver[] = [];

export function resetNotices() {
  receivers = [];
}

/** The module's notification hub: what the devices report reaches every receiver, in the order of registration. */
export const pushCenter = {
  registerReceiver(receiver: Receiver) {
    receivers.push(receiver);
  },
  removeReceiver(receiver: Receiver) {
    receivers = receivers.filter((registered) => registered !== receiver);
  },
  receiveNotification(notice: IotNotice) {
    if (record().hears?.(notice) === false) return;
    for (const receive of [...receivers]) {
      try {
        receive(notice);
      } catch (error) {
        // The other receivers are called even if one fails.
        reportError(error);
      }
    }
  },
};
