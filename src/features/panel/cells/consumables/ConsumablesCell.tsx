import type { NodeProps } from '../../page/useNode';
import { useNavigation } from '../../routes';
import { TileCell } from '../TileCell';

export function ConsumablesCell(cell: NodeProps) {
  const { push } = useNavigation();
  return (
    <TileCell
      cell={cell}
      glyph="quvo_dsetting_icon_haocai"
      title="message_title"
      onPress={() => push('ConsumableList')}
    />
  );
}
