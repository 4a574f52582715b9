import { refuse } from './cloud/refuse';
import type { LiveDevice } from './products/product';

type Content = Record<string, unknown>;

const networks = [
  { SSID: 'Home', auth: 'WPA2', intensity: 0 },
  { SSID: 'Garden', auth: 'WPA2', intensity: 2 },
  { SSID: 'Guests', auth: 'OPEN', intensity: 3 },
  { SSID: 'The neighbours upstairs, third floor', auth: 'WPA2', intensity: 5 },
];

/** What every smart device does by itself, by the command that reaches it through the cloud. */
export const commands: Record<string, (device: LiveDevice, content: Content) => object> = {
  'control/wifilist': ({ ssid }) => ({
    curr: networks.find(({ SSID }) => SSID === ssid),
    list: networks.filter(({ SSID }) => SSID !== ssid),
  }),

  'control/setwifi'({ change }, { SSID }) {
    change({ ssid: String(SSID) });
    return {};
  },

  'upgrade/process': ({ upgrade }) => upgrade ?? { status: 'idle', percent: 0 },

  /** Ten seconds to load it, and three to install it. */
  'upgrade/excute'({ newer, flaw, change, later }) {
    if (flaw === 'refusesFirmware') refuse(13006, { desc: 'The device refused the firmware.' });
    change({ upgrade: { status: 'downloading', percent: 0 } });
    for (let step = 1; step <= 10; step++) {
      later(() => change({ upgrade: { status: 'downloading', percent: step * 10 } }), step);
    }
    later(() => change({ upgrade: { status: 'upgrading', percent: 100 } }), 11);
    if (!flaw) {
      later(() => change({ upgrade: undefined, version: newer?.version, newer: undefined }), 13);
    }
    return {};
  },
};
