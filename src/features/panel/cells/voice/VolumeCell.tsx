import type { NodeProps } from '../../page/useNode';
import { useNavigation } from '../../routes';
import { CellRow } from '../CellRow';

/** The way to how loud a device speaks, and in which language. */
export function VolumeCell(cell: NodeProps) {
  const { push } = useNavigation();
  return (
    <CellRow
      cell={cell}
      glyph="quvo_dsetting_icon_ds_dvolum"
      title="voice_volume"
      offline="grey"
      onPress={() => push('VoiceVolumePage', { cell: cell.node.id })}
    />
  );
}
