import { hostModules } from './entries';
import type { PhoneSettings } from './phone';

/** How a user goes on from an entry, or from another place behind it. */
export interface Way {
  from: string;
  /** Launch values beside those of the entry's example. */
  launch?: Record<string, unknown>;
  /** Texts for fields, by what a field says while it is empty. */
  fill?: Record<string, string>;
  /** What is pressed then, one after the other, by its text or label. */
  press: string[];
  /** Where the way is open only on certain phones. */
  phone?: Partial<PhoneSettings>;
}

interface Ways {
  /** How the screens are reached that the host doesn't open, by route. */
  screens?: Record<string, Way>;
  /** What people do on the screens, by any name. */
  deeds?: Record<string, Way>;
}

const door = { cid: 'garage-door', deviceId: 'door-1', productId: 'garage-door' };
const camera = { cid: 'pan-tilt-camera', deviceId: 'pan-1', productId: 'pan-tilt-camera' };
const robot = { cid: 'robot-vacuum', deviceId: 'robot-1', productId: 'robot-vacuum' };
const inService = { tablabelIndex: 'using' };
const sampler = { cid: 'sampler', deviceId: 'sampler-1', productId: 'sampler' };

/** Where `npm run walk` goes beside the host's entries. */
const waysIn: Record<string, Ways> = {
  about: {
    deeds: {
      'look for an update': { from: 'aboutList', press: ['Update'] },
      'read the licences': { from: 'aboutList', press: ['Open source licenses'] },
    },
  },
  share: {
    screens: {
      EnterAccount: { from: 'ShareList', press: ['Share Device'] },
      SelectArea: { from: 'EnterAccount', press: ['Việt Nam'], phone: { country: 'VN' } },
      ShareUserInfo: { from: 'TemporaryShare', press: ['Grandma'] },
      SelectDevices: { from: 'invite a visitor', fill: { Email: 'chris@standin.test' }, press: ['Next'] },
    },
    deeds: {
      'choose rights': { from: 'EnterAccount', fill: { Email: 'grandma@standin.test' }, press: ['Next'] },
      'share a camera': { from: 'choose rights', press: ['Select all', 'Done'] },
      'share by code': { from: 'ShareList', press: ['Share by QR Code', 'Done'] },
      'look at rights': { from: 'ShareList', press: ['anna@standin.test'] },
      'change rights': { from: 'look at rights', press: ['Events', 'Done'] },
      'request access': {
        from: 'PermissionDetails',
        launch: { sharedId: 'code-camera' },
        press: ['Request Access'],
      },
      'accept an invitation': { from: 'DeviceShareApplyDeal', press: ['Accept'] },
      'invite a visitor': { from: 'TemporaryShare', press: ['Temporary Sharing'] },
      'offer a visit': { from: 'SelectDevices', press: ['Front door', 'Done', 'Confirm'] },
      'end a visit': { from: 'ShareUserInfo', press: ['Cancel Sharing', 'Confirm'] },
    },
  },
  panel: {
    screens: {
      setting: { from: 'iottemplate-setting', press: ['Reading lamp'] },
      ModifyDeviceName: { from: 'setting', press: ['Name'] },
      VersionUpdate: { from: 'setting', press: ['Firmware'] },
      DeviceNetworkConfiguration: { from: 'iottemplate-setting', press: ['Wi-Fi'] },
      DeviceNetworkPassword: { from: 'DeviceNetworkConfiguration', press: ['Garden'] },
      DeviceNetworkRemind: { from: 'DeviceNetworkConfiguration', press: ['In reach of the lamp'] },
      FailureUpdate: {
        from: 'iottemplate-setting',
        launch: sampler,
        press: ['Sampler', 'Firmware', 'Update', 'Update'],
      },
      TimeZonePage: { from: 'iottemplate-setting', launch: sampler, press: ['Time'] },
      DateFormatePage: { from: 'TimeZonePage', press: ['Date Format'] },
      MeasureUnitPage: { from: 'iottemplate-setting', launch: sampler, press: ['Areas in'] },
      MessageList: { from: 'iottemplate', press: ['Messages'] },
      ShareDevice: { from: 'iottemplate-setting', press: ['Share the lamp'] },
      ShareDetail: {
        from: 'iottemplate-setting',
        launch: { deviceId: 'ann-lamp' },
        press: ['What is shared with you'],
      },
      AddShareUser: { from: 'iottemplate-setting', launch: sampler, press: ['Share the lamp', 'Add a user'] },
      AddShareSelectPermissions: {
        from: 'AddShareUser',
        fill: { 'E-mail address': 'grandma@standin.test' },
        press: ['Next'],
      },
      TripTimeSetting: { from: 'iottemplate-setting', launch: door, press: ['Travel time'] },
      AlarmSetting: { from: 'iottemplate-setting', launch: door, press: ['Alarm'] },
      SetCountdown: { from: 'iottemplate', launch: door, press: ['Countdown'] },
      TimingList: { from: 'iottemplate', launch: door, press: ['Timers'] },
      AddTiming: { from: 'TimingList', press: ['Opens | Mon'] },
      StorageDetail: { from: 'iottemplate-setting', launch: camera, press: ['Memory card'] },
      RemoteSetting: { from: 'iottemplate', launch: robot, press: ['Remote control'] },
      ConsumableList: { from: 'iottemplate', launch: robot, press: ['Wearing parts'] },
      ConsumableDetail: { from: 'ConsumableList', press: ['Roller Brush'] },
      NoDisturbingSetting: { from: 'iottemplate', launch: robot, press: ['Quiet hours'] },
      VoiceVolumePage: { from: 'iottemplate-setting', launch: robot, press: ['Voice'] },
      StartGuild: { from: 'iottemplate-setting', launch: robot, press: ['How it works'] },
    },
    deeds: {
      'reset a lamp': { from: 'iottemplate-setting', press: ['Reset', 'Reset now'] },
      'read a message': { from: 'MessageList', press: ['Back after a power cut'] },
      'share a lamp': { from: 'AddShareSelectPermissions', press: ['Save'] },
      'go to the settings': { from: 'iottemplate', press: ['Settings'] },
      'open a door': { from: 'iottemplate', launch: door, press: ['Closed'] },
      'open a door later': { from: 'SetCountdown', press: ['5 min'] },
      'steer a robot': { from: 'RemoteSetting', press: ['Forward'] },
      'let a robot clean': { from: 'RemoteSetting', press: ['Clean the house'] },
      'find a robot': { from: 'iottemplate', launch: robot, press: ['Find the robot'] },
      'replace a part': { from: 'ConsumableDetail', press: ['I have replaced it', 'Reset'] },
      'end the quiet hours': { from: 'NoDisturbingSetting', press: ['Quiet hours'] },
      'choose a voice': { from: 'VoiceVolumePage', press: ['Use'] },
      'change a timer': { from: 'AddTiming', press: ['Sat', 'Save'] },
      'see a camera': { from: 'iottemplate', launch: camera, press: ['Recordings'] },
      'format a card': { from: 'StorageDetail', press: ['Format', 'Format'] },
      'let a camera look around': {
        from: 'iottemplate-setting',
        launch: camera,
        press: ['Visit favourite points'],
      },
      'set the noise alarm': {
        from: 'iottemplate-setting',
        launch: camera,
        press: ['Alarm at noise from', 'Save'],
      },
    },
  },
  group: {
    deeds: {
      'switch the lamps': { from: 'groupControl', press: ['Got it', 'Power'] },
      'read how a group works': { from: 'groupControl', press: ['Got it', 'How a group works'] },
    },
  },
  homes: {
    screens: {
      CreateFamily: { from: 'Families', press: ['Create Home'] },
      FamilyMaps: { from: 'FamilyInfo', press: ['Location'] },
      FamilyNameEdit: { from: 'FamilyInfo', press: ['Name'] },
      FamilyMemberDetail: { from: 'FamilyInfo', press: ['Dana'] },
      EnterAccount: { from: 'FamilyInfo', press: ['Add People', 'Account'] },
      SelectArea: { from: 'EnterAccount', press: ['Việt Nam'], phone: { country: 'VN' } },
      FamilyApplySuccess: { from: 'FamilyJoinFamily', press: ['Join'] },
      FamilyRoomEdit: { from: 'FamilyRoomManager', press: ['Sort or delete rooms'] },
      FamilyRoomAdd: { from: 'FamilyRoomManager', press: ['Add Room'] },
      AllDevice: { from: 'FamilyInfo', press: ['All Devices'] },
      HomeSelect: {
        from: 'AllDevice',
        press: ['Move to Another Home', 'Front door', 'Move to Another Home'],
      },
      RoomSelect: { from: 'HomeSelect', press: ['Holiday park'] },
    },
    deeds: {
      'add a room': { from: 'FamilyRoomAdd', press: ['Dining Room', 'Confirm'] },
      'delete a room': { from: 'FamilyRoomEdit', press: ['Delete Kitchen', 'Save'] },
      'put a device into a room': { from: 'FamilyRoomSetting', press: ['Put Garden into the room', 'Save'] },
      'move a device to another home': { from: 'RoomSelect', press: ['Cabins', 'Move Device'] },
      'move a home': { from: 'FamilyMaps', press: ['Save'] },
      'rename a home': { from: 'FamilyNameEdit', fill: { 'Please enter': 'Our home' }, press: ['Save'] },
      'invite by account': {
        from: 'EnterAccount',
        fill: { Email: 'anna@standin.test' },
        press: ['Next', 'Confirm'],
      },
      'let a member go': { from: 'FamilyMemberDetail', press: ['Remove Member', 'Remove'] },
      'answer a request to join': { from: 'FamilyApplyDeal', press: ['I agree'] },
    },
  },
  orders: {
    deeds: {
      'see what is unpaid': { from: 'VasOrderList', press: ['Unpaid'] },
      'cancel an order': { from: 'VasOrderDetail', press: ['Cancel Order', 'OK'] },
      'see ways to pay': { from: 'VasOrderDetail', press: ['Pay'] },
      'go to PayPal': { from: 'see ways to pay', press: ['PayPal', 'Agree and Continue'] },
      'pay by PayPal': { from: 'go to PayPal', press: ['Approve'] },
    },
  },
  glintra: {
    screens: {
      DataDetailChart: { from: 'be guided over the snapshots', press: ['7 days'] },
      AIImageRecognition: { from: 'be guided over the snapshots', press: ['AI-powered recognition'] },
      FAQ: { from: 'GlintraIntroduction', press: ['More'] },
      DeviceStrategyList: { from: 'be guided over the snapshots', press: ['Glintra'] },
      SelectStrategy: { from: 'GlintraAccountIndex', launch: inService, press: ['Subscribe', 'Activate'] },
      StrategyDetail: { from: 'GlintraAccountIndex', launch: inService, press: ['Yearly Plan'] },
      SelectDevice: { from: 'StrategyDetail', press: ['Manage Cameras'] },
      RenewInfo: { from: 'StrategyDetail', press: ['My Payment info'] },
      PayResult: { from: 'GlintraPayCheckResult', press: [] },
      UpGradeResult: { from: 'GlintraPayCheckResult', launch: { isUpgrade: true }, press: [] },
    },
    deeds: {
      'be reminded of unused plans': { from: 'GlintraAccountIndex', press: ['Check it Now'] },
      "see what a plan brings one's snapshots": { from: 'StrategyDetail', press: ['Benefits:'] },
      'keep snapshots by a plan in stock': {
        from: 'GlintraDeviceIndex',
        launch: { deviceId: 'cam-5' },
        press: ['Subscribe', 'Activate', '0/1', 'Activate Plan'],
      },
      "keep another camera's snapshots": { from: 'SelectDevice', press: ['Shed', 'OK'] },
      'be guided over the snapshots': {
        from: 'GlintraDeviceIndex',
        press: ['Next', 'Next', 'Next', 'Next', 'OK'],
      },
      'stop keeping snapshots': { from: 'GlintraSettings', press: ['Snapshots Cloud Storage', 'OK'] },
      'read an answer': { from: 'FAQ', press: ['What does the AI find in them?'] },
      'look for pets': { from: 'GlintraSettings', press: ['Pet'] },
    },
  },
  protect: {
    screens: {
      QuvoInspectDetection: { from: 'QuvoProtectSetting', press: ['Dovadu Vovivo Vured Option'] },
      QuvoInspectionTime: { from: 'QuvoInspectionHome', press: ['Dovadu Vovivo Vured Daily Schedule'] },
      QuvoReportList: { from: 'QuvoInspectionHome', press: ['Report'] },
      QuvoReportDetail: { from: 'QuvoReportList', press: ['07:00'] },
      QuvoReportSolution: { from: 'QuvoInspectionHome', press: ['Image Noise'] },
      QuvoProtectStrategyList: { from: 'QuvoProtectServiceDetail', press: ['Quvo Protect'] },
      QuvoProtectSelectDevice: { from: 'QuvoProtectStrategyDetail', press: ['Manage Cameras'] },
      QuvoProtectDataDetail: { from: 'QuvoProtectServiceDetail', press: ['7 days'] },
      QuvoProtectGift: { from: 'QuvoProtectIndex', press: ['Voucher'] },
      QuvoProtectResult: { from: 'check a voucher', press: ['Activate'] },
      QuvoProtectGoodsEquity: { from: 'QuvoProtectGoods', press: ['View benefits'] },
      QuvoProtectCardChange: { from: 'QuvoProtectCardList', press: ['Edit the card ending in 1881'] },
      QuvoProtectUpgrade: {
        from: 'QuvoProtectStrategyDetail',
        launch: { strategyId: 7008, deviceId: 'nvr-1', channelId: '2' },
        press: ['Upgrade'],
      },
      QuvoProtectUnUsed: { from: 'QuvoProtectIndex', press: ['Subscribe', 'Activate'] },
    },
    deeds: {
      "be guided over a camera's page": {
        from: 'QuvoProtectServiceDetail',
        launch: { deviceId: 'cam-3' },
        press: ['Next', 'Next', 'Next', 'Next', 'Next', 'OK'],
      },
      'check a voucher': {
        from: 'QuvoProtectGift',
        fill: { 'Please enter the password': 'PLUS4' },
        press: ['OK'],
      },
      'see how healthy a camera was': { from: 'QuvoProtectDataDetail', press: ['Device Health', 'View all'] },
      'see what a plan brings': { from: 'QuvoProtectStrategyDetail', press: ['Yearly Plan'] },
      'read about one of its rights': { from: 'see what a plan brings', press: ['AI detection'] },
      'read about a right in the comparison': {
        from: 'QuvoProtectEquityCompare',
        press: ['AI detection'],
      },
      'read an answer about protection': {
        from: 'QuvoProtectServiceIntroduce',
        press: ['Can I use my camera without a subscription?'],
      },
      'try a plan for free': { from: 'QuvoProtectFreeStrategy', press: ['Activate'] },
      'subscribe behind a free plan': {
        from: 'QuvoProtectFreeStrategy',
        launch: { deviceId: 'cam-5', channelId: '0' },
        press: ['Activate', 'Activate', 'PayPal', 'Agree and Continue', 'Approve'],
      },
      'move up to a larger plan': {
        from: 'QuvoProtectUpgrade',
        press: ['PayPal', 'Agree and Continue', 'Approve'],
      },
      'buy a plan': {
        from: 'QuvoProtectGoods',
        press: ['Plus', 'Yearly Plan', 'PayPal', 'Agree and Continue', 'Approve'],
      },
      'protect a camera by a plan in stock': {
        from: 'QuvoProtectServiceDetail',
        launch: { deviceId: 'cam-2' },
        press: ['Activate', '0/4', 'Activate Plan', 'Activate'],
      },
      'protect another camera': { from: 'QuvoProtectSelectDevice', press: ['Shed', 'OK'] },
      'end a subscription': {
        from: 'QuvoProtectStrategyDetail',
        press: ['Cancel Auto Renew', 'Cancel Auto Renew'],
      },
      'let inspections see the live picture': {
        from: 'QuvoProtectSetting',
        press: ['Live View Permission'],
      },
      'read why they want to see it': {
        from: 'QuvoProtectSetting',
        press: ['Why need access to live view?'],
      },
      'type a card': {
        from: 'QuvoProtectCardPay',
        fill: {
          'Card Number': '4111111111111111',
          'Month / Year': '12/2039',
          '3 Digits': '123',
          Name: 'Sam Standin',
          Email: 'sam@standin.test',
        },
        press: ['Pay'],
      },
      'pay by card': { from: 'type a card', press: ['Confirm'] },
      'pay by a saved card': { from: 'QuvoProtectCardList', press: ['Pay', 'Confirm'] },
      'give a subscription another card': {
        from: 'QuvoProtectCardList',
        launch: { type: 'change', orderNo: 'order-of-7001', strategyId: 7001 },
        press: ['Mastercard', 'OK', 'OK'],
      },
      'correct a card': {
        from: 'QuvoProtectCardChange',
        fill: { Name: 'Sam S. Standin' },
        press: ['Save'],
      },
      'delete a card': { from: 'QuvoProtectCardChange', press: ['Delete', 'Delete'] },
      'stop cloud storage': { from: 'QuvoProtectSetting', press: ['Cloud Storage', 'OK'] },
      'check less strictly': { from: 'QuvoInspectDetection', press: ['Medium', 'Low', 'OK'] },
      'move an inspection': { from: 'QuvoInspectionTime', press: ['07:00', 'OK'] },
      'say what is wrong in a report': {
        from: 'QuvoReportDetail',
        press: ['The data is not accurate?', 'Image Noise', 'Feedback'],
      },
      'say that a problem is solved': { from: 'QuvoReportSolution', press: ['Resolved'] },
    },
  },
};

export interface Place {
  module: string;
  name: string;
  /** The screen that is there, where the host doesn't say it. */
  route?: string;
  entry: string;
  ways: Way[];
}

/** Every place of a module that a user can be at. */
export function placesIn(module: string): Place[] {
  const { entries } = hostModules[module];
  const { screens = {}, deeds = {} } = waysIn[module] ?? {};
  const behind = { ...screens, ...deeds };

  return Object.keys({ ...entries, ...behind }).map((name) => ({
    module,
    name,
    route: Object.hasOwn(screens, name) ? name : undefined,
    ...wayTo(name),
  }));

  function wayTo(name: string): Pick<Place, 'entry' | 'ways'> {
    if (Object.hasOwn(entries, name)) return { entry: name, ways: [] };
    const way = behind[name];
    if (!way) throw new Error(`Nothing says how to reach "${name}" in ${module}`);
    const { entry, ways } = wayTo(way.from);
    return { entry, ways: [...ways, way] };
  }
}
