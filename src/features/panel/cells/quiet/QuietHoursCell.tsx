import type { NodeProps } from '../../page/useNode';
import { useNavigation } from '../../routes';
import { TileCell } from '../TileCell';

export function QuietHoursCell(cell: NodeProps) {
  const { push } = useNavigation();
  return (
    <TileCell
      cell={cell}
      glyph="moon"
      title="no_disturbing"
      offline="grey"
      onPress={() => push('NoDisturbingSetting', { cell: cell.node.id })}
    />
  );
}
