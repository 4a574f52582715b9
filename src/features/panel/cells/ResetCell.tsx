/*
 * Resets the device once the user has confirmed it, and brings the unit and the host in line
 * afterwards. A press goes through the task's run, which gets the work, the handler for failures
 * and the question to ask. Inside reset() the device comes first, so a refusal leaves the unit as
 * it was and tells the host nothing.
 */
import { host } from '../../../core/bridge/operations';
import { useTask } from '../../../core/screen/useTask';
import { loading } from '../../../core/ui/loading';
import { toast } from '../../../core/ui/toast';
import { Dialog } from '../../../device/components/Dialog';
import { tellFailure } from '../../../device/failures';
import type { NodeProps } from '../page/useNode';
import { launchedDevice } from '../panel';
import { panelApi } from '../panelApi';
import { t, textOf } from '../texts';
import { CellRow } from './CellRow';
import { setUnit } from './unit/unit';

/** Makes the device as new, for its owner. */
export function ResetCell(cell: NodeProps) {
  const { run } = useTask();
  const say = (key: string) => textOf(key, cell.node.id);

  const isMeant = () =>
    Dialog.confirmed({
      title: say('reset_resetTitle'),
      content: say('reset_resetTip'),
      cancelText: say('reset_cancel'),
      confirmText: say('reset_confirm'),
      irreversible: true,
    });

  return (
    <CellRow
      cell={cell}
      glyph="refresh"
      title="reset_resetTitle"
      offline="grey"
      guest="forbidden"
      noRights="reset_no_rights"
      onPress={() => run(() => loading.during(reset()), tellFailure, isMeant)}
    />
  );
}

/**
 * A rejection of resetDevice ends this and reaches tellFailure. Rejections of the two steps after
 * it are dropped, since the reset has been accepted by then. The unit is waited for before the
 * toast appears, the host is not.
 */
async function reset() {
  await panelApi.resetDevice();
  await setUnit('squareMeter').catch(() => undefined);
  host.notifyResetDevice(launchedDevice()).catch(() => undefined);
  toast.info(t('panel:resetBegun'), 5);
}
