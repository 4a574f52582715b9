import type { ComponentType } from 'react';
import type { DeviceRecord, ModuleRecord, ServiceRecord } from '../../src/core/shell/record';
import { paymentCloud } from '../../src/features/payment/paymentCloud';
import { mainlandLook } from '../../src/ready/device/mainlandLook';
import { deviceExhibits } from './galleryDevice';
import { panelExhibits } from './galleryPanel';
import { serviceExhibits } from './galleryService';
import { sharedExhibits } from './galleryShared';

interface Look {
  record: ModuleRecord;
  exhibits: Record<string, ComponentType>;
}

/** In whose look the components are shown. The types hold each module to the kit of its side. */
export const looks: Record<string, () => Promise<Look>> = {
  about: async () => ofDevices((await import('../../src/modules/about/record')).about),
  share: async () => ofDevices((await import('../../src/modules/share/record')).share),
  homes: async () => ofDevices((await import('../../src/modules/homes/record')).homes),
  group: async () => ofDevices((await import('../../src/modules/group/record')).group),
  panel: async () => ofDevices((await import('../../src/modules/panel/record')).panel, panelExhibits),
  glintra: async () => ofServices((await import('../../src/modules/glintra/record')).glintra),
  protect: async () => ofServices((await import('../../src/modules/protect/record')).protect),
  orders: async () => ofServices((await import('../../src/modules/orders/record')).orders),
  // No module has this one yet.
  mainland: async () =>
    ofDevices({ ...(await import('../../src/modules/about/record')).about, look: mainlandLook }),
};

const ofDevices = (record: DeviceRecord, more?: Look['exhibits']) => ({
  record,
  exhibits: { ...deviceExhibits, ...more },
});

const ofServices = (record: ServiceRecord) => ({
  // The gallery leaves out the start, in which some modules read the account. Payments can find it themselves.
  record: { ...record, paymentCloud },
  exhibits: { ...serviceExhibits, ...sharedExhibits },
});
