import { requireField } from '../../../../core/cloud/requireField';
import { secrets } from '../../../../core/phone/secrets';
import { answerOrFindOut } from '../../../../core/screen/answerOrFindOut';
import { recordIn } from '../../../../core/shell/json';
import { deviceCalls } from '../../deviceCalls';
import { own } from '../../template';

/** A network as the device receives it. */
export interface Wifi {
  SSID: string;
  /** "OPEN" asks for no password. */
  auth?: string;
  /** From 0, the strongest, to 5. */
  intensity?: number;
}

export const isOpen = ({ auth }: Wifi) => auth === 'OPEN';

const signals = ['wifi4', 'wifi3', 'wifi2', 'wifi1', 'wifi1', 'wifi0'] as const;

export const signalOf = ({ intensity = -1 }: Wifi) => signals[intensity];

export const readNetworks = async () =>
  requireField(await deviceCalls.tunnel<{ curr?: Wifi; list?: Wifi[] }>('control/wifilist'), 'list');

/** A device that changes its network may be gone before it answers. */
export const moveTo = (SSID: string, password: string) =>
  answerOrFindOut(
    deviceCalls.tunnel('control/setwifi', { SSID, password }),
    async () => (await readNetworks()).curr?.SSID === SSID,
  );

const place = 'WIFIINFODICT';

/** The passwords that people want to be kept, by network. After a move to a new phone the old ones can't be read. */
const readKept = async () =>
  (recordIn(await secrets.get(place).catch(() => undefined)) ?? {}) as Record<string, string>;

export const passwords = {
  get: async (network: string) => own(await readKept(), network),

  /** Without a password, what was kept is forgotten. */
  async keep(network: string, password?: string) {
    const kept = await readKept();
    if (password === own(kept, network)) return;
    await secrets.set(place, JSON.stringify({ ...kept, [network]: password }));
  },
};
