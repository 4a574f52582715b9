import type { ComponentType } from 'react';
import type { Route } from '../../core/shell/record';
import { CruiseCell } from '../../features/panel/cells/camera/CruiseCell';
import { NoiseAlarmCell } from '../../features/panel/cells/camera/NoiseAlarmCell';
import { PreviewCell } from '../../features/panel/cells/camera/PreviewCell';
import { StorageCell } from '../../features/panel/cells/camera/StorageCell';
import { StorageDetail } from '../../features/panel/cells/camera/StorageDetail';
import { ConsumableDetail } from '../../features/panel/cells/consumables/ConsumableDetail';
import { ConsumableList } from '../../features/panel/cells/consumables/ConsumableList';
import { CountdownPage } from '../../features/panel/cells/countdown/CountdownPage';
import { DeleteCell } from '../../features/panel/cells/DeleteCell';
import { AlarmTime } from '../../features/panel/cells/door/AlarmTime';
import { DoorStatus } from '../../features/panel/cells/door/DoorStatus';
import { DoorSwitch } from '../../features/panel/cells/door/DoorSwitch';
import { TravelTime } from '../../features/panel/cells/door/TravelTime';
import { FunctionsCell } from '../../features/panel/cells/FunctionsCell';
import { Firmware } from '../../features/panel/cells/firmware/Firmware';
import { FirmwareFailure } from '../../features/panel/cells/firmware/FirmwareFailure';
import { Guide } from '../../features/panel/cells/guide/Guide';
import { DeviceHeadCell, DeviceInfoCell } from '../../features/panel/cells/info/DeviceHead';
import { DeviceInfo } from '../../features/panel/cells/info/DeviceInfo';
import { RenameDevice } from '../../features/panel/cells/info/RenameDevice';
import { MessageList } from '../../features/panel/cells/messages/MessageList';
import { HostNetworkCell } from '../../features/panel/cells/network/HostNetworkCell';
import { NetworkCell } from '../../features/panel/cells/network/NetworkCell';
import { WifiHint } from '../../features/panel/cells/network/WifiHint';
import { WifiList } from '../../features/panel/cells/network/WifiList';
import { WifiPassword } from '../../features/panel/cells/network/WifiPassword';
import {
  AlarmTimeCell,
  ConsumablesCell,
  CountdownCell,
  DeviceMessageCell,
  GuideCell,
  MessageCell,
  QuietHoursCell,
  TimeZoneCell,
  TimingCell,
  TravelTimeCell,
  VolumeCell,
} from '../../features/panel/cells/pageCells';
import { QuietHours } from '../../features/panel/cells/quiet/QuietHours';
import { ResetCell } from '../../features/panel/cells/ResetCell';
import {
  CleaningTimesCell,
  CleanRecordCell,
  MapCell,
  RobotNetworkCell,
} from '../../features/panel/cells/robot/hostPageCells';
import { LocateCell } from '../../features/panel/cells/robot/LocateCell';
import { Remote } from '../../features/panel/cells/robot/Remote';
import { RemoteCell } from '../../features/panel/cells/robot/RemoteCell';
import { BatteryCell, ReceptionCell } from '../../features/panel/cells/robot/statusCells';
import { ShortcutCell } from '../../features/panel/cells/ShortcutCell';
import { AddUser } from '../../features/panel/cells/sharing/AddUser';
import { GivenAccess } from '../../features/panel/cells/sharing/GivenAccess';
import { NewUserRights } from '../../features/panel/cells/sharing/NewUserRights';
import { ShareCell } from '../../features/panel/cells/sharing/ShareCell';
import { UserList } from '../../features/panel/cells/sharing/UserList';
import { DateFormat } from '../../features/panel/cells/time/DateFormat';
import { TimeCell } from '../../features/panel/cells/time/TimeCell';
import { TimeSettings } from '../../features/panel/cells/time/TimeSettings';
import { TimerEdit } from '../../features/panel/cells/timers/TimerEdit';
import { TimingList } from '../../features/panel/cells/timers/TimingList';
import { UnitCell } from '../../features/panel/cells/unit/UnitCell';
import { Units } from '../../features/panel/cells/unit/Units';
import { VoicePage } from '../../features/panel/cells/voice/VoicePage';
import type { Part } from '../../features/panel/page/drawing';
import type { PanelRoutes } from '../../features/panel/routes';
import { Box } from '../../features/panel/widgets/Box';
import { ButtonBox } from '../../features/panel/widgets/ButtonBox';
import { EnumRow } from '../../features/panel/widgets/EnumRow';
import { LabelRow } from '../../features/panel/widgets/LabelRow';
import { PictureBox } from '../../features/panel/widgets/PictureBox';
import { PictureRow } from '../../features/panel/widgets/PictureRow';
import { SwitchRow } from '../../features/panel/widgets/SwitchRow';
import { TextBox } from '../../features/panel/widgets/TextBox';
import { Toggle } from '../../features/panel/widgets/Toggle';

interface PartWithPages extends Part {
  /** The pages behind it, by route. */
  pages?: { [Name in keyof PanelRoutes]?: () => ComponentType };
}

/**
 * What a panel can hold, by component id. Views and pages are named by functions: the code of one runs when a panel
 * shows it, and no sooner.
 */
export const parts = {
  // Widgets
  'ba-container-cfcbec': { view: () => Box },
  'ba-flow-058912': { view: () => Box },
  'ba-button-d964be': { view: () => ButtonBox, reads: true },
  'ba-text-4f2fe4': { view: () => TextBox },
  'ba-image-ddfd16': { view: () => PictureBox, reads: true },
  'ba-label-be5bbd': { view: () => LabelRow, reads: true },
  'ba-image-60c05f': { view: () => PictureRow, reads: true },
  'ba-enum-1ae63b': { view: () => EnumRow, reads: true },
  'ba-switch-46b848': { view: () => SwitchRow, reads: true },
  'ba-switch-54d8a2': { view: () => Toggle, reads: true },

  // Settings of any device
  'cm-info-740750': {
    view: () => DeviceInfoCell,
    pages: {
      setting: () => DeviceInfo,
      ModifyDeviceName: () => RenameDevice,
      VersionUpdate: () => Firmware,
      FailureUpdate: () => FirmwareFailure,
    },
  },
  'cm-delete-d04d88': { view: () => DeleteCell },
  'cm-reset-812025': { view: () => ResetCell },
  'cm-network-5754e6': {
    view: () => NetworkCell,
    pages: {
      DeviceNetworkConfiguration: () => WifiList,
      DeviceNetworkPassword: () => WifiPassword,
      DeviceNetworkRemind: () => WifiHint,
    },
  },
  'cm-timezone-3d1bc3': { view: () => TimeCell },
  'is-addshortcut-23a1d3': { view: () => ShortcutCell },
  'is-onlinedms-ca829f': { view: () => HostNetworkCell },
  'is-timezone-cc72c3': {
    view: () => TimeZoneCell,
    pages: { TimeZonePage: () => TimeSettings, DateFormatePage: () => DateFormat },
  },
  'is-measureunit-44db50': { view: () => UnitCell, pages: { MeasureUnitPage: () => Units } },

  // Doors
  'is-status-f07a80': { view: () => DoorStatus },
  'fc-button-d705d2': { view: () => DoorSwitch, reads: true },
  'is-travel-6f7226': { view: () => TravelTimeCell, pages: { TripTimeSetting: () => TravelTime } },
  'is-alarm-e7e3b3': { view: () => AlarmTimeCell, pages: { AlarmSetting: () => AlarmTime } },

  // Whatever can be switched
  'is-countdown-eae83e': { view: () => CountdownCell, pages: { SetCountdown: () => CountdownPage } },
  'is-timing-a7d005': {
    view: () => TimingCell,
    pages: { TimingList: () => TimingList, AddTiming: () => TimerEdit },
  },

  // Cameras
  'is-info-046939': { view: () => DeviceHeadCell },
  'is-shortcuts-04dd70': { view: () => FunctionsCell },
  'is-preview-cf9415': { view: () => PreviewCell },
  'is-lstorage-2d4147': { view: () => StorageCell, pages: { StorageDetail: () => StorageDetail } },
  'is-setSound-f3891b': { view: () => NoiseAlarmCell },
  'is-cruise-a8d56e': { view: () => CruiseCell },

  // Messages and people
  'cm-message-542b44': { view: () => MessageCell, pages: { MessageList: () => MessageList } },
  'is-devicemessage-942b68': { view: () => DeviceMessageCell },
  'cm-share-fa3828': {
    view: () => ShareCell,
    pages: {
      ShareDevice: () => UserList,
      AddShareUser: () => AddUser,
      AddShareSelectPermissions: () => NewUserRights,
      ShareDetail: () => GivenAccess,
    },
  },

  // Robot vacuums
  'is-control-6dd02e': { view: () => RemoteCell, pages: { RemoteSetting: () => Remote } },
  'is-consumable-292f15': {
    view: () => ConsumablesCell,
    pages: { ConsumableList: () => ConsumableList, ConsumableDetail: () => ConsumableDetail },
  },
  'is-positioning-c700db': { view: () => LocateCell },
  'is-disturbing-d496e1': { view: () => QuietHoursCell, pages: { NoDisturbingSetting: () => QuietHours } },
  'is-cleanrecord-724680': { view: () => CleanRecordCell },
  'is-mapmanage-25a120': { view: () => MapCell },
  'is-orderclean-3675f1': { view: () => CleaningTimesCell },
  'is-setnetwork-c93d53': { view: () => RobotNetworkCell },
  'is-batterypower-dafd89': { view: () => BatteryCell },
  'is-wifi-ca238f': { view: () => ReceptionCell },
  'is-volume-2664af': { view: () => VolumeCell, pages: { VoiceVolumePage: () => VoicePage } },
  'is-startguild-b326f8': { view: () => GuideCell, pages: { StartGuild: () => Guide } },
} satisfies Record<string, PartWithPages>;

type Parts = typeof parts;
type BroughtBy<Id extends keyof Parts> = Parts[Id] extends { pages: infer Pages } ? keyof Pages : never;

/** A route that no part brings is missing here, and the record does not compile. */
export const pages = Object.fromEntries(
  Object.values<PartWithPages>(parts).flatMap((part) =>
    Object.entries(part.pages ?? {}).map(([name, getComponent]) => [name, { getComponent }]),
  ),
) as Record<{ [Id in keyof Parts]: BroughtBy<Id> }[keyof Parts], Route>;
