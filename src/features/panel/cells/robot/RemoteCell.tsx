import { useMoveOn } from '../../../../core/screen/useMoveOn';
import { useTask } from '../../../../core/screen/useTask';
import { Dialog } from '../../../../device/components/Dialog';
import { tellFailure } from '../../../../device/failures';
import { deviceCalls } from '../../deviceCalls';
import { Waiting } from '../../page/Note';
import type { NodeProps } from '../../page/useNode';
import { useNavigation } from '../../routes';
import { textOf } from '../../texts';
import { CellRow } from '../CellRow';
import { isCleaning } from './work';

/** The way to steering a robot by hand. One that cleans is stopped first, if the user agrees. */
export function RemoteCell(cell: NodeProps) {
  const { push } = useNavigation();
  const { busy, run } = useTask();
  const moveOn = useMoveOn();
  const { id } = cell.node;

  const open = () =>
    run(async () => {
      const { work_status: work } = await deviceCalls.read(['work_status']);
      if (isCleaning(work)) {
        const isMeant = await Dialog.confirmed({
          title: textOf('notice_title', id),
          content: textOf('notice_describe', id),
          confirmText: textOf('notice_confirm', id),
        });
        if (!isMeant) return;
        await deviceCalls.call('clean_control', { status: 0 });
      }
      moveOn(() => push('RemoteSetting', { cell: id }));
    }, tellFailure);

  return (
    <CellRow
      cell={cell}
      glyph="remote"
      title="message_title"
      offline="grey"
      value={busy && <Waiting />}
      onPress={open}
    />
  );
}
