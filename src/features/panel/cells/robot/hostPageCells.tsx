import { host } from '../../../../core/bridge/operations';
import type { GlyphName } from '../../../../core/ui/glyphs';
import { openHostPage } from '../../openHostPage';
import type { NodeProps } from '../../page/useNode';
import { launchedDevice } from '../../panel';
import { CellRow } from '../CellRow';

/** Rows that lead to what the host shows of a robot, whether that is there or not. */
const rowTo = (open: typeof host.toCleanRecord, glyph: GlyphName, title: string) => (cell: NodeProps) => (
  <CellRow cell={cell} glyph={glyph} title={title} onPress={() => openHostPage(open(launchedDevice()))} />
);

export const CleanRecordCell = rowTo(host.toCleanRecord, 'records', 'clean_record');
export const MapCell = rowTo(host.toMapManage, 'map', 'map_manage');
export const CleaningTimesCell = rowTo(host.toOrderClean, 'calendar', 'order_clean');
export const RobotNetworkCell = rowTo(host.toSetNetWork, 'wifi4', 'set_network');
