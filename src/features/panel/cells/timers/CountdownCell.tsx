/*
 * Shows a tile that opens the countdown page and passes the node's id along as the cell parameter.
 */
import type { NodeProps } from '../../page/useNode';
import { useNavigation } from '../../routes';
import { TileCell } from '../TileCell';

export function CountdownCell(cell: NodeProps) {
  const { push } = useNavigation();
  return (
    <TileCell
      cell={cell}
      glyph="iot_common_icon_countdown"
      title="countdown_title"
      onPress={() => push('SetCountdown', { cell: cell.node.id })}
    />
  );
}
