export interface HostEntry {
  /** What a person would call the page. */
  title: string;
  /** How the host app typically starts it. */
  example?: Record<string, unknown>;
}

export interface HostModule {
  /** By which other modules ask for it. */
  key: string;
  title: string;
  /** An iOS host hands its launch values over as an encoded text. */
  encodedOnIos?: boolean;
  entries: Record<string, HostEntry>;
}

const frontDoor = { deviceId: 'cam-1', channelId: '0' };
const garden = { deviceId: 'cam-2', channelId: '1' };
const readingLamp = { deviceId: 'lamp-1', channelId: '0', productId: 'lamp' };
const livingRoom = { deviceId: 'group-1', channelId: '0', productId: 'lamp-group' };

const camera = { ...frontDoor, enter_from: 'deviceSetting' };
const newCamera = { ...garden, enter_from: 'deviceSetting' };
const payment = { payAppId: '2', payOrderNo: 'order-6', result: 'success', enter_from: 'deviceSetting' };

/** The modules that the host app carries, by the name of their bundle, with the entries that it can start. */
export const hostModules: Record<string, HostModule> = {
  about: {
    key: 'about',
    title: 'About',
    entries: {
      aboutList: { title: 'About the app' },
      descriptionDocList: { title: "What's new", example: { needBackToHome: true } },
    },
  },
  share: {
    key: 'deviceShare',
    title: 'Device sharing',
    entries: {
      ShareList: { title: 'People with access', example: frontDoor },
      SharePermissions: { title: 'Answer a request by code', example: frontDoor },
      PermissionDetails: {
        title: 'A device shared with me',
        example: { deviceId: 'ann-cam', channelId: '0' },
      },
      DeviceShareApplyDeal: { title: 'Answer an invitation', example: { msgId: 'share-invitation' } },
      TemporaryShare: { title: 'Twenty-minute access' },
    },
  },
  homes: {
    key: 'families',
    title: 'Homes',
    entries: {
      Families: { title: 'My homes' },
      FamilyInfo: { title: 'One home', example: { familyId: 'home-1' } },
      FamilyRoomManager: { title: 'Rooms', example: { familyId: 'home-1' } },
      FamilyRoomSetting: {
        title: 'One room',
        example: { familyId: 'home-1', roomId: '1', roomName: 'Living Room' },
      },
      FamilyAllDevice: { title: 'Order of the devices', example: { familyId: 'home-1' } },
      FamilyJoinFamily: { title: 'Join by code', example: { inviteCode: 'HOME42' } },
      FamilyApplyDeal: { title: 'Answer a request', example: { msgId: 'home-request' } },
    },
  },
  group: {
    key: 'groupControl',
    title: 'Lamp group',
    entries: { groupControl: { title: 'Control panel', example: livingRoom } },
  },
  panel: {
    key: 'iottemplate',
    title: 'Smart device',
    entries: {
      iottemplate: { title: 'Control panel', example: { cid: 'lamp-panel', ...readingLamp } },
      'iottemplate-setting': { title: 'Settings', example: { cid: 'lamp-panel', ...readingLamp } },
    },
  },
  glintra: {
    key: 'glintra-oversea-tq',
    title: 'Glintra snapshots',
    encodedOnIos: true,
    entries: {
      GlintraDeviceIndex: { title: 'Snapshots of a camera', example: camera },
      GlintraIntroduction: { title: 'What it is', example: newCamera },
      GlintraFreeStrategy: { title: 'Free trial', example: newCamera },
      GlintraSettings: { title: 'Settings', example: camera },
      GlintraAccountIndex: { title: 'My plans', example: { enter_from: 'mine' } },
      GlintraPayCheckResult: {
        title: 'Back from a payment',
        example: { ...payment, chargeType: 'glintraStrategy', ...frontDoor },
      },
    },
  },
  protect: {
    key: 'quvo-protect-tq',
    title: 'Quvo Protect',
    encodedOnIos: true,
    entries: {
      QuvoProtectServiceDetail: { title: 'Protection of a camera', example: camera },
      QuvoProtectServiceIntroduce: { title: 'What it is', example: newCamera },
      QuvoProtectIndex: { title: 'My plans', example: { enter_from: 'mine' } },
      QuvoProtectStrategyDetail: { title: 'One plan', example: { strategyId: 7001, ...camera } },
      QuvoProtectEquityCompare: { title: 'Plans compared', example: newCamera },
      QuvoProtectGoods: { title: 'Buy a plan', example: newCamera },
      QuvoProtectFreeStrategy: { title: 'Free trial', example: newCamera },
      QuvoProtectFreeStrategyResult: {
        title: 'Free trial begun',
        example: { orderNo: 'order-5', ...newCamera },
      },
      QuvoProtectPayResult: {
        title: 'Back from a payment',
        example: { ...payment, chargeType: 'vipStrategy', ...frontDoor },
      },
      QuvoProtectOrderList: { title: 'Orders', example: { enter_from: 'mine' } },
      QuvoProtectOrderDetail: { title: 'One order', example: { orderNo: 'order-1' } },
      QuvoProtectCardList: { title: 'Pay with a saved card', example: { orderNo: 'order-1', ...camera } },
      QuvoProtectCardPay: { title: 'Pay with a new card', example: { orderNo: 'order-1', ...camera } },
      QuvoProtectRenewInfo: { title: 'Renewal payment', example: { strategyId: 7001, ...camera } },
      QuvoInspectionHome: { title: 'Daily inspection', example: camera },
      QuvoProtectAIDetection: { title: 'AI detection', example: camera },
      QuvoProtectSetting: { title: 'Settings', example: camera },
    },
  },
  orders: {
    key: 'vas-order-oversea',
    title: 'Orders',
    encodedOnIos: true,
    entries: {
      VasOrderList: { title: 'All orders', example: { enter_from: 'mine' } },
      VasOrderDetail: { title: 'One order', example: { orderNo: 'order-1', enter_from: 'mine' } },
      VasOrderPayResult: { title: 'Back from a payment', example: { ...payment, chargeType: 'vipStrategy' } },
    },
  },
};

export function moduleOf(entry: string) {
  const name = Object.keys(hostModules).find((module) => Object.hasOwn(hostModules[module].entries, entry));
  if (!name) throw new Error(`The host knows no entry "${entry}"`);
  return name;
}

export function exampleOf(entry: string) {
  return hostModules[moduleOf(entry)].entries[entry].example;
}
