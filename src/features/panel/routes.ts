import { routesOf } from '../../core/screen/routesOf';
import type { Consumable } from './cells/consumables/consumables';
import type { Wifi } from './cells/network/wifi';
import type { Invited } from './cells/sharing/sharing';
import type { Timer } from './cells/timers/timers';
import type { PageChoice } from './template';
import { textOf } from './texts';

/** The pages of a cell speak in the words that the template gives to that cell, by its id. */
type CellPage = { cell: string };

/** The screens of the module, with what each is told when it opens. */
export type PanelRoutes = {
  /** Any page of the template; without a name its first one, or the settings. */
  TemplatePage: PageChoice | undefined;

  setting: CellPage;
  ModifyDeviceName: CellPage;
  /** `retry` tells one attempt from the next. */
  VersionUpdate: CellPage & { retry?: number };
  FailureUpdate: CellPage;

  DeviceNetworkConfiguration: CellPage;
  /** Without a name, for a network that the user names. */
  DeviceNetworkPassword: CellPage & { info: Wifi };
  DeviceNetworkRemind: CellPage & { data: 'wifiWrong' | 'wifiOnly' };

  TimeZonePage: CellPage;
  DateFormatePage: undefined;
  MeasureUnitPage: CellPage;

  MessageList: CellPage;
  ShareDevice: CellPage;
  ShareDetail: CellPage;
  AddShareUser: CellPage;
  AddShareSelectPermissions: CellPage & { invited: Invited };

  TripTimeSetting: CellPage;
  AlarmSetting: CellPage;
  SetCountdown: CellPage;
  TimingList: CellPage;
  /** Without a timer, for a new one. */
  AddTiming: CellPage & { timer?: Timer };

  StorageDetail: CellPage;

  RemoteSetting: CellPage;
  ConsumableList: CellPage;
  ConsumableDetail: { part: Consumable };
  NoDisturbingSetting: CellPage;
  VoiceVolumePage: CellPage;
  StartGuild: CellPage;
};

/** What a cell can lead to without telling it more than whose words it speaks. */
export type PageOfCell = {
  [Name in keyof PanelRoutes]: CellPage extends PanelRoutes[Name] ? Name : never;
}[keyof PanelRoutes];

export const { useNavigation, useParams } = routesOf<PanelRoutes>();

/** The words of the cell to which a page belongs, by key. */
export function usePageWords() {
  const { cell } = useParams<'setting'>();
  return (key: string, otherwise?: string) => textOf(key, cell, otherwise);
}
