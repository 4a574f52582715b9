import { host } from '../../../../core/bridge/operations';
import { openHostPage } from '../../openHostPage';
import type { NodeProps } from '../../page/useNode';
import { launchedDevice } from '../../panel';
import { CellRow } from '../CellRow';

/** Rows that lead to what the host shows of a robot, whether that is there or not. */
const rowTo = (open: typeof host.toCleanRecord, glyph: string, title: string) => (cell: NodeProps) => (
  <CellRow cell={cell} glyph={glyph} title={title} onPress={() => openHostPage(open(launchedDevice()))} />
);

export const CleanRecordCell = rowTo(host.toCleanRecord, 'records', 'clean_record');
export const MapCell = rowTo(host.toMapManage, 'quvo_dsetting_icon_zhinasaona', 'map_manage');
export const CleaningTimesCell = rowTo(host.toOrderClean, 'quvo_dsetting_icon_duandianxusao', 'order_clean');
export const RobotNetworkCell = rowTo(host.toSetNetWork, 'quvo_dsetting_icon_ds_wifi', 'set_network');
