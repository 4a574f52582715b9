/*
 * Shows a tile that opens the list of timers and passes the node's id along as the cell parameter.
 */
import type { NodeProps } from '../../page/useNode';
import { useNavigation } from '../../routes';
import { TileCell } from '../TileCell';

export function TimingCell(cell: NodeProps) {
  const { push } = useNavigation();
  return (
    <TileCell
      cell={cell}
      glyph="iot_common_icon_timing"
      title="timing_title"
      onPress={() => push('TimingList', { cell: cell.node.id })}
    />
  );
}
