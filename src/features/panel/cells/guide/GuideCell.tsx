import type { NodeProps } from '../../page/useNode';
import { useNavigation } from '../../routes';
import { CellRow } from '../CellRow';

/** The way to how the robot is used. */
export function GuideCell(cell: NodeProps) {
  const { push } = useNavigation();
  return (
    <CellRow
      cell={cell}
      glyph="quvo_dsetting_icon_zhinan"
      title="start_guild"
      onPress={() => push('StartGuild', { cell: cell.node.id })}
    />
  );
}
