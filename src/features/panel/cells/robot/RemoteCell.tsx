import { useMoveOn } from '../../../../core/screen/useMoveOn';
import { useTask } from '../../../../core/screen/useTask';
import { Dialog } from '../../../../device/components/Dialog';
import { tellFailure } from '../../../../device/failures';
import { deviceCalls } from '../../deviceCalls';
import { Unread, Waiting } from '../../page/Note';
import type { NodeProps } from '../../page/useNode';
import { useNavigation } from '../../routes';
import { textOf } from '../../texts';
import { useValue } from '../../values';
import { CellRow } from '../CellRow';
import { isCleaning } from './work';

/** The way to steering a robot by hand. One that cleans is stopped first, if the user agrees. */
export function RemoteCell(cell: NodeProps) {
  const { push } = useNavigation();
  const work = useValue('work_status');
  const { busy, run } = useTask();
  const moveOn = useMoveOn();
  const { id } = cell.node;
  const open = () => push('RemoteSetting', { cell: id });

  const stop = () =>
    run(
      async () => {
        await deviceCalls.call('clean_control', { status: 0 });
        moveOn(open);
      },
      tellFailure,
      () =>
        Dialog.confirmed({
          title: textOf('notice_title', id),
          content: textOf('notice_describe', id),
          confirmText: textOf('notice_confirm', id),
        }),
    );

  const isReady = !busy && !work.isWaiting && !work.isUnread;
  return (
    <CellRow
      cell={cell}
      glyph="quvo_dsetting_icon_yaokong"
      title="message_title"
      offline="grey"
      value={work.isUnread ? <Unread onPress={work.readAgain} /> : !isReady && <Waiting />}
      onPress={isReady ? (isCleaning(work.value) ? stop : open) : undefined}
    />
  );
}
