import { useTask } from '../../../../core/screen/useTask';
import { tell, tellFailure } from '../../../../device/failures';
import { deviceCalls } from '../../deviceCalls';
import { Waiting } from '../../page/Note';
import type { NodeProps } from '../../page/useNode';
import { textOf } from '../../texts';
import { CellRow } from '../CellRow';

/** Lets the robot make itself heard where it is. */
export function LocateCell(cell: NodeProps) {
  const { busy, run } = useTask();
  const locate = () =>
    run(async () => {
      await deviceCalls.call('location');
      tell(textOf('position_tip', cell.node.id));
    }, tellFailure);
  return (
    <CellRow
      cell={cell}
      glyph="locate"
      title="message_title"
      offline="grey"
      value={busy && <Waiting />}
      onPress={locate}
    />
  );
}
