import { goodExpiry } from './cloud/cards/firstCards';
import { hostModules } from './entries';
import type { PhoneSettings } from './phoneSettings';
import type { Name } from './spoken';

/** How a user goes on from an entry, or from another place behind it. */
export interface Way {
  from: string;
  /** Launch values beside those of the entry's example. */
  launch?: Record<string, unknown>;
  /** Texts for fields, by the key of what a field says while it is empty. */
  fill?: Record<string, string>;
  /** What is pressed then, one after the other, by the key of its text or label: one way serves all languages. */
  press: Name[];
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
      'look for an update': { from: 'aboutList', press: ['about:aboutListStr0'] },
      'read the licences': { from: 'aboutList', press: ['about:aboutListStr4'] },
    },
  },
  share: {
    screens: {
      EnterAccount: { from: 'ShareList', press: ['home_shortcut_mobile_common_device_share'] },
      SelectArea: { from: 'EnterAccount', press: ['Việt Nam'], phone: { country: 'VN' } },
      ShareUserInfo: { from: 'TemporaryShare', press: ['Grandma'] },
      SelectDevices: {
        from: 'invite a visitor',
        fill: { 'share:email': 'chris@standin.test' },
        press: ['common_next'],
      },
    },
    deeds: {
      'choose rights': {
        from: 'EnterAccount',
        fill: { 'share:email': 'grandma@standin.test' },
        press: ['common_next'],
      },
      'share a camera': {
        from: 'choose rights',
        press: ['common:selectAll', 'common_complete'],
      },
      'share by code': { from: 'ShareList', press: ['deviceshare_qr_code_share', 'common_complete'] },
      'look at rights': { from: 'ShareList', press: ['anna@standin.test'] },
      'change rights': { from: 'look at rights', press: ['common_share_device_events', 'common_complete'] },
      'request access': {
        from: 'PermissionDetails',
        launch: { sharedId: 'code-camera' },
        press: ['deviceshare_sharepermissions_request_access'],
      },
      'accept an invitation': {
        from: 'DeviceShareApplyDeal',
        press: ['share:accept'],
      },
      'invite a visitor': { from: 'TemporaryShare', press: ['user_tool_temporary_share'] },
      'offer a visit': {
        from: 'SelectDevices',
        press: ['Front door', 'common_complete', 'component:confirm'],
      },
      'end a visit': {
        from: 'ShareUserInfo',
        press: ['user_tool_temporary_share_detail_cancel', 'user_tool_temporary_share_detail_cancel'],
      },
    },
  },
  panel: {
    screens: {
      setting: { from: 'iottemplate-setting', press: ['Reading lamp'] },
      ModifyDeviceName: { from: 'setting', press: ['component:info_deviceName_info'] },
      VersionUpdate: { from: 'setting', press: ['component:info_deviceVersion_info'] },
      DeviceNetworkConfiguration: {
        from: 'iottemplate-setting',
        press: ['component:network_networkConf_network'],
      },
      DeviceNetworkPassword: { from: 'DeviceNetworkConfiguration', press: ['Garden'] },
      DeviceNetworkRemind: {
        from: 'DeviceNetworkConfiguration',
        press: ['component:network_availabelNetwork_network'],
      },
      FailureUpdate: {
        from: 'iottemplate-setting',
        launch: sampler,
        press: [
          'Sampler',
          'component:info_deviceVersion_info',
          'component:info_update_info',
          'component:info_update_info',
        ],
      },
      TimeZonePage: { from: 'iottemplate-setting', launch: sampler, press: ['component:time_zone_cell-1'] },
      DateFormatePage: { from: 'TimeZonePage', press: ['time:dateFormat'] },
      MeasureUnitPage: {
        from: 'iottemplate-setting',
        launch: sampler,
        press: ['component:measure_unit_cell-2'],
      },
      MessageList: { from: 'iottemplate', press: ['component:message_title_messages'] },
      ShareDevice: { from: 'iottemplate-setting', press: ['component:share_deviceShare_share'] },
      ShareDetail: {
        from: 'iottemplate-setting',
        launch: { deviceId: 'ann-lamp' },
        press: ['component:share_shareDetail_share'],
      },
      AddShareUser: {
        from: 'iottemplate-setting',
        launch: sampler,
        press: ['component:share_deviceShare_share', 'component:share_addShareUserTitle_share'],
      },
      AddShareSelectPermissions: {
        from: 'AddShareUser',
        fill: { 'component:share_addInputEmailHint_share': 'grandma@standin.test' },
        press: ['component:share_next_share'],
      },
      TripTimeSetting: {
        from: 'iottemplate-setting',
        launch: door,
        press: ['component:travelsetting_travel_travel'],
      },
      AlarmSetting: { from: 'iottemplate-setting', launch: door, press: ['component:alarm_alarm_alarm'] },
      SetCountdown: { from: 'iottemplate', launch: door, press: ['component:countdown_title_countdown'] },
      TimingList: { from: 'iottemplate', launch: door, press: ['component:timing_title_timing'] },
      AddTiming: { from: 'TimingList', press: ['07:05'] },
      StorageDetail: {
        from: 'iottemplate-setting',
        launch: camera,
        press: ['component:local_storage_storage'],
      },
      RemoteSetting: { from: 'iottemplate', launch: robot, press: ['component:message_title_remote'] },
      ConsumableList: { from: 'iottemplate', launch: robot, press: ['component:message_title_wear'] },
      ConsumableDetail: { from: 'ConsumableList', press: ['consumables:rollerBrush'] },
      NoDisturbingSetting: { from: 'iottemplate', launch: robot, press: ['component:no_disturbing_quiet'] },
      VoiceVolumePage: {
        from: 'iottemplate-setting',
        launch: robot,
        press: ['component:voice_volume_voice'],
      },
      StartGuild: { from: 'iottemplate-setting', launch: robot, press: ['component:start_guild_guide'] },
    },
    deeds: {
      'rename a device': {
        from: 'ModifyDeviceName',
        fill: { 'component:info_inputNameHint_info': 'Lamp at the bed' },
        press: ['component:info_save_info'],
      },
      'reset a lamp': {
        from: 'iottemplate-setting',
        press: ['component:reset_resetTitle_reset', 'component:reset_confirm_reset'],
      },
      'read a message': { from: 'MessageList', press: ['Back after a power cut'] },
      'share a lamp': { from: 'AddShareSelectPermissions', press: ['component:share_save_share'] },
      'go to the settings': { from: 'iottemplate', press: ['panel:settings'] },
      'open a door': { from: 'iottemplate', launch: door, press: ['component:switch_0'] },
      'open a door later': { from: 'SetCountdown', press: [['panel:minutes', { minutes: '5' }]] },
      'steer a robot': { from: 'RemoteSetting', press: ['robot:forward'] },
      'let a robot clean': { from: 'RemoteSetting', press: ['component:whole_house_clean_remote'] },
      'find a robot': { from: 'iottemplate', launch: robot, press: ['component:message_title_locate'] },
      'replace a part': { from: 'ConsumableDetail', press: ['consumables:replaced', 'consumables:reset'] },
      'end the quiet hours': { from: 'NoDisturbingSetting', press: ['component:no_disturbing_quiet'] },
      'choose a voice': { from: 'VoiceVolumePage', press: ['component:language_use_voice'] },
      'change a timer': {
        from: 'AddTiming',
        press: ['component:timing_sat_timing', 'component:timing_save_timing'],
      },
      'see a camera': { from: 'iottemplate', launch: camera, press: ['component:device/deviceVideo'] },
      'format a card': {
        from: 'StorageDetail',
        press: ['component:formate_storage_storage', 'component:formate_storage_storage'],
      },
      'let a camera look around': {
        from: 'iottemplate-setting',
        launch: camera,
        press: ['component:favorite_cruise_cruise'],
      },
      'set the noise alarm': {
        from: 'iottemplate-setting',
        launch: camera,
        press: ['component:title_noise', 'component:save'],
      },
    },
  },
  group: {
    deeds: {
      'switch the lamps': { from: 'groupControl', press: ['groupControl:ok', 'groupControl:power'] },
      'read how a group works': { from: 'groupControl', press: ['groupControl:ok', 'groupControl:help'] },
    },
  },
  homes: {
    screens: {
      CreateFamily: { from: 'Families', press: ['familyManagement:home_manage_create_new_home'] },
      FamilyMaps: { from: 'FamilyInfo', press: ['familyManagement:home_details_home_location'] },
      FamilyNameEdit: { from: 'FamilyInfo', press: ['familyManagement:home_details_home_name'] },
      FamilyMemberDetail: { from: 'FamilyInfo', press: ['Dana'] },
      EnterAccount: {
        from: 'FamilyInfo',
        press: ['familyManagement:home_details_add_people', 'share:homeDetailsInviteMemberWithAccount'],
      },
      SelectArea: { from: 'EnterAccount', press: ['Việt Nam'], phone: { country: 'VN' } },
      FamilyApplySuccess: {
        from: 'FamilyJoinFamily',
        press: ['joinFamily:home_manage_join_home_join_button'],
      },
      FamilyRoomEdit: { from: 'FamilyRoomManager', press: ['roomManager:edit'] },
      FamilyRoomAdd: {
        from: 'FamilyRoomManager',
        press: ['roomManager:home_details_add_room_title'],
      },
      AllDevice: { from: 'FamilyInfo', press: ['familyManagement:home_details_all_devices'] },
      HomeSelect: {
        from: 'AllDevice',
        press: ['allDevice:allDevicesStr2', 'Front door', 'allDevice:allDevicesStr2'],
      },
      RoomSelect: { from: 'HomeSelect', press: ['Holiday park'] },
    },
    deeds: {
      'add a room': {
        from: 'FamilyRoomAdd',
        press: ['createFamily:home_details_add_room_dining_room', 'component:confirm'],
      },
      'delete a room': {
        from: 'FamilyRoomEdit',
        press: [['roomManager:delete', { name: 'Garage' }], 'component:save'],
      },
      'put a device into a room': {
        from: 'FamilyRoomSetting',
        press: [['roomManager:put_in', { name: 'Garden' }], 'component:save'],
      },
      'begin to rename a room': {
        from: 'FamilyRoomSetting',
        press: ['roomManager:home_details_set_room_name'],
      },
      'rename a room': {
        from: 'begin to rename a room',
        fill: { 'roomManager:input_placeholder': 'Library' },
        press: ['component:confirm'],
      },
      'move a device to another home': { from: 'RoomSelect', press: ['Cabins', 'allDevice:allDevicesStr6'] },
      'move a home': { from: 'FamilyMaps', press: ['component:save'] },
      'rename a home': {
        from: 'FamilyNameEdit',
        fill: { 'familyManagement:mobile_common_plz_input': 'Our home' },
        press: ['component:save'],
      },
      'leave a home half renamed': {
        from: 'FamilyNameEdit',
        fill: { 'familyManagement:mobile_common_plz_input': 'Our home' },
        press: ['common_back'],
      },
      'invite by account': {
        from: 'EnterAccount',
        fill: { 'share:email': 'anna@standin.test' },
        press: ['common_next', 'component:confirm'],
      },
      'let a member go': {
        from: 'FamilyMemberDetail',
        press: ['memberDetail:home_details_home_member_remove_button', 'memberDetail:remove_popup_remove'],
      },
      'answer a request to join': { from: 'FamilyApplyDeal', press: ['joinFamily:agree_button'] },
    },
  },
  orders: {
    deeds: {
      'see what is unpaid': { from: 'VasOrderList', press: ['myService.order.unpaid'] },
      'cancel an order': {
        from: 'VasOrderDetail',
        press: ['myService.order.cancelOrder', 'myService.order.cancelOrder'],
      },
      'see ways to pay': { from: 'VasOrderDetail', press: ['myService.order.toPay'] },
      'go to PayPal': { from: 'see ways to pay', press: ['PayPal', 'user_login_privacy_protection_agree'] },
      'pay by PayPal': { from: 'go to PayPal', press: ['Approve'] },
      'pay after all': {
        from: 'see ways to pay',
        press: [
          ...['creditCardPay.label', 'user_login_privacy_protection_agree', 'Leave it unpaid'],
          ...['myService.order.toPay', 'creditCardPay.label', 'user_login_privacy_protection_agree'],
          'payAgain.confirm',
        ],
      },
    },
  },
  glintra: {
    screens: {
      DataDetailChart: { from: 'be guided over the snapshots', press: [['day.data.view', { day: 7 }]] },
      AIImageRecognition: {
        from: 'be guided over the snapshots',
        press: ['glintra_benefits_ai_image_recognition'],
      },
      FAQ: { from: 'GlintraIntroduction', press: ['service.more.faq'] },
      DeviceStrategyList: { from: 'be guided over the snapshots', press: ['Glintra'] },
      SelectStrategy: {
        from: 'GlintraAccountIndex',
        launch: inService,
        press: ['button.buy', 'button.enablePlan'],
      },
      StrategyDetail: { from: 'GlintraAccountIndex', launch: inService, press: ['good.year'] },
      SelectDevice: { from: 'StrategyDetail', press: ['service_plan_detail_camera_management'] },
      RenewInfo: { from: 'StrategyDetail', press: ['page.title.renewInfo'] },
      Goods: {
        from: 'GlintraAccountIndex',
        launch: inService,
        press: ['button.buy', 'button.buy'],
      },
      EquityCompare: { from: 'Goods', press: ['service.introduce.equit'] },
      Upgrade: {
        from: 'GlintraDeviceIndex',
        launch: { deviceId: 'nvr-1', channelId: '2' },
        press: [
          ...['common_next', 'common_next', 'common_next', 'common_next'],
          ...['good.month', 'page.title.plusStrategy'],
        ],
      },
      FreePayResult: { from: 'GlintraFreeStrategy', press: ['button.enablePlan'] },
      PayResult: { from: 'GlintraPayCheckResult', press: [] },
      UpGradeResult: { from: 'GlintraPayCheckResult', launch: { isUpgrade: true }, press: [] },
    },
    deeds: {
      'be reminded of unused plans': {
        from: 'GlintraAccountIndex',
        press: ['glintra_account_management_subscribe_popup_view_button'],
      },
      "see what a plan brings one's snapshots": { from: 'StrategyDetail', press: ['equity.equityTips'] },
      "keep another camera's snapshots": { from: 'SelectDevice', press: ['Shed', 'button.ok'] },
      'keep snapshots by a plan in stock': {
        from: 'GlintraDeviceIndex',
        launch: { deviceId: 'cam-5' },
        press: ['button.buy', 'button.enablePlan', '0/1', 'button.enablePlan'],
      },
      'be guided over the snapshots': {
        from: 'GlintraDeviceIndex',
        press: ['common_next', 'common_next', 'common_next', 'common_next', 'common_next'],
      },
      'stop keeping snapshots': {
        from: 'GlintraSettings',
        press: ['glintra_introduction_compare_benefits_cloud_picture', 'button.ok'],
      },
      'read an answer': { from: 'FAQ', press: ['What does the AI find in them?'] },
      'look for pets': { from: 'GlintraSettings', press: ['switch.pet'] },
    },
  },
  protect: {
    screens: {
      QuvoInspectDetection: { from: 'QuvoProtectSetting', press: ['page.title.detection'] },
      QuvoInspectionTime: { from: 'QuvoInspectionHome', press: ['inspection.home.time.settings'] },
      QuvoReportList: { from: 'QuvoInspectionHome', press: ['inspection.list.report.title'] },
      QuvoReportDetail: { from: 'QuvoReportList', press: ['07:00'] },
      QuvoReportSolution: { from: 'QuvoInspectionHome', press: ['inspection.picture.status.noise'] },
      QuvoProtectStrategyList: { from: 'QuvoProtectServiceDetail', press: ['page.title.common'] },
      QuvoProtectSelectDevice: {
        from: 'QuvoProtectStrategyDetail',
        press: ['service_plan_detail_camera_management'],
      },
      QuvoProtectDataDetail: { from: 'QuvoProtectServiceDetail', press: [['day.data.view', { day: 7 }]] },
      QuvoProtectGift: { from: 'QuvoProtectIndex', press: ['button.gift'] },
      QuvoProtectResult: { from: 'check a voucher', press: ['button.enablePlan'] },
      QuvoProtectGoodsEquity: { from: 'QuvoProtectGoods', press: ['service.introduce.equit'] },
      QuvoProtectCardChange: {
        from: 'QuvoProtectCardList',
        press: [['stripe.card.edit', { digits: '1881' }]],
      },
      QuvoProtectUpgrade: {
        from: 'QuvoProtectStrategyDetail',
        launch: { strategyId: 7008, deviceId: 'nvr-1', channelId: '2' },
        press: ['page.title.plusStrategy'],
      },
      QuvoProtectUnUsed: { from: 'QuvoProtectIndex', press: ['button.buy', 'button.enablePlan'] },
    },
    deeds: {
      "be guided over a camera's page": {
        from: 'QuvoProtectServiceDetail',
        launch: { deviceId: 'cam-3' },
        press: ['common_next', 'common_next', 'common_next', 'common_next', 'common_next', 'button.ok'],
      },
      'protect a camera by a plan in stock': {
        from: 'QuvoProtectServiceDetail',
        launch: { deviceId: 'cam-2' },
        press: [
          // Only the question that comes up by itself bears this, so it is there by then.
          'enable.closeTip',
          'button.enablePlan',
          '0/4',
          'cloudStorageDetail.action.activePlan',
          'button.enablePlan',
        ],
      },
      'check a voucher': {
        from: 'QuvoProtectGift',
        fill: { 'cloudStorageDetail.giftCard.input': 'PLUS4' },
        press: ['button.ok'],
      },
      'read the rules with a voucher half typed': {
        from: 'QuvoProtectGift',
        fill: { 'cloudStorageDetail.giftCard.input': 'PLUS4' },
        press: ['cloudStorageDetail.rule.button'],
      },
      'see how healthy a camera was': {
        from: 'QuvoProtectDataDetail',
        press: ['service.tabs.healthy', 'myService.index.seeAll'],
      },
      'see what a plan brings': { from: 'QuvoProtectStrategyDetail', press: ['good.year'] },
      'read about one of its rights': { from: 'see what a plan brings', press: ['AI detection'] },
      'read about a right in the comparison': {
        from: 'QuvoProtectEquityCompare',
        press: ['AI detection'],
      },
      'read an answer about protection': {
        from: 'QuvoProtectServiceIntroduce',
        press: ['faq.2.question'],
      },
      'try a plan for free': { from: 'QuvoProtectFreeStrategy', press: ['button.enablePlan'] },
      'subscribe behind a free plan': {
        from: 'QuvoProtectFreeStrategy',
        launch: { deviceId: 'cam-5', channelId: '0' },
        press: [
          'button.enablePlan',
          'button.enablePlan',
          'PayPal',
          'user_login_privacy_protection_agree',
          'Approve',
        ],
      },
      'move up to a larger plan': {
        from: 'QuvoProtectUpgrade',
        press: ['PayPal', 'user_login_privacy_protection_agree', 'Approve'],
      },
      'buy a plan': {
        from: 'QuvoProtectGoods',
        press: ['Plus', 'good.year', 'PayPal', 'user_login_privacy_protection_agree', 'Approve'],
      },
      'protect another camera': { from: 'QuvoProtectSelectDevice', press: ['Shed', 'button.ok'] },
      'end a subscription': {
        from: 'QuvoProtectStrategyDetail',
        press: ['cloudStorageDetail.button.cancel', 'cloudStorageDetail.button.cancel'],
      },
      'let inspections see the live picture': {
        from: 'QuvoProtectSetting',
        press: ['switch.screen.premission'],
      },
      'read why they want to see it': {
        from: 'QuvoProtectSetting',
        press: ['switch.premission.why.title'],
      },
      'type a card': {
        from: 'QuvoProtectCardPay',
        fill: {
          'creditCardPay.str2': '4111111111111111',
          'creditCardPay.expiryForm': goodExpiry(),
          'creditCardPay.str7': '123',
          'creditCardPay.str8': 'Sam Standin',
          'creditCardPay.str10': 'sam@standin.test',
        },
        press: ['myService.order.toPay'],
      },
      'pay by card': { from: 'type a card', press: ['Confirm'] },
      'choose the country of a card': {
        from: 'QuvoProtectCardPay',
        phone: { country: 'US' },
        fill: { 'creditCardPay.str10': 'sam@standin.test' },
        press: ['pay.billing.label.country'],
      },
      'pay by a saved card': { from: 'QuvoProtectCardList', press: ['myService.order.toPay', 'Confirm'] },
      'give a subscription another card': {
        from: 'QuvoProtectCardList',
        launch: { type: 'change', orderNo: 'order-of-7001', strategyId: 7001 },
        press: ['Mastercard', 'button.ok', 'button.ok'],
      },
      'correct a card': {
        from: 'QuvoProtectCardChange',
        fill: { 'creditCardPay.str8': 'Sam S. Standin' },
        press: ['component:save'],
      },
      'delete a card': {
        from: 'QuvoProtectCardChange',
        press: ['component:delete', 'component:delete'],
      },
      'stop cloud storage': { from: 'QuvoProtectSetting', press: ['switch.storageSwitch', 'button.ok'] },
      'check less strictly': {
        from: 'QuvoInspectDetection',
        press: ['inspcetion.level.middle', 'inspcetion.level.low', 'button.ok'],
      },
      'move an inspection': { from: 'QuvoInspectionTime', press: ['07:00', 'button.ok'] },
      'say what is wrong in a report': {
        from: 'QuvoReportDetail',
        press: [
          'inspection.home.report.result',
          'inspection.picture.status.noise',
          'inspection.report.feedback.commit',
        ],
      },
      'say that a problem is solved': { from: 'QuvoReportSolution', press: ['inspection.solution.resolved'] },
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

/** The places that a user comes by, in order; the last is where they were going. */
export type Road = Place[];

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

/** The fewest roads that come by all of these places. Each place belongs to one of them. */
export function roadsTo(places: Place[]): Road[] {
  const roads = places.map((place) => roadTo(place, places));
  const seen = new Set<Place>();
  return roads
    .filter((road) => !roads.some((other) => other !== road && other.includes(road.at(-1)!)))
    .map((road) => road.filter((place) => !seen.has(place) && seen.add(place)));
}

export const roadTo = (end: Place, places: Place[]): Road =>
  places.filter((place) => isOnTheWay(place, end)).sort((one, other) => one.ways.length - other.ways.length);

/** What a way needs of the phone or the launch holds from its start on, so other places may look different there. */
function isOnTheWay(place: Place, end: Place) {
  return (
    place.module === end.module &&
    place.entry === end.entry &&
    place.ways.every((way, index) => way === end.ways[index]) &&
    end.ways.slice(place.ways.length).every(({ launch, phone }) => !launch && !phone)
  );
}
