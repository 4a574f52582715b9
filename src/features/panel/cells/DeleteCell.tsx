import { StyleSheet } from 'react-native';
import type { UserInfo } from '../../../core/bridge/hostRecords';
import { host } from '../../../core/bridge/operations';
import { requireField } from '../../../core/cloud/requireField';
import { failureOf, wasLost } from '../../../core/screen/failures';
import { useTask } from '../../../core/screen/useTask';
import { getUser } from '../../../core/shell/deviceStart';
import { loading } from '../../../core/ui/loading';
import { Text } from '../../../core/ui/Text';
import { ActionSheet } from '../../../device/components/ActionSheet';
import { tellFailure } from '../../../device/failures';
import { colorOf, groundOf } from '../colors';
import { Spot } from '../page/Spot';
import { type NodeProps, useNode } from '../page/useNode';
import { launchedDevice, useGuest } from '../panel';
import { panelApi } from '../panelApi';
import { isGone, readDevice } from '../readDevice';
import { textOf } from '../texts';

/** Takes the device off the user's account: an owner gives it up, a guest gives it back. */
export function DeleteCell(cell: NodeProps) {
  const { settings, spot } = useNode(cell);
  const guest = useGuest();
  const { run } = useTask();
  const say = (key: string) => textOf(key, cell.node.id);
  const label = say(guest ? 'delete_remove' : 'delete_delete');

  const isMeant = () =>
    ActionSheet.confirmed({
      title: say(guest ? 'delete_removeTitle' : 'delete_unbindTitle'),
      message: say(guest ? 'delete_removeTip' : 'delete_unbindTip'),
      confirmText: label,
      cancelText: say('delete_cancel'),
    });
  const remove = () => run(() => loading.during(leaveForGood(guest)), tellFailure, isMeant);

  return (
    <Spot {...spot} onPress={remove} style={[styles.block, groundOf(settings)]}>
      <Text size={18} align="center" color={colorOf(settings.textColor)}>
        {label}
      </Text>
    </Spot>
  );
}

/** The host is told first, and then closes the panel, which has nothing left to show. */
async function leaveForGood(guest: boolean) {
  await remove(guest);
  host.notifyDeleteDevice(launchedDevice()).catch(() => undefined);
  await new Promise((resolve) => setTimeout(resolve, 300));
  host.exitApp().catch(() => undefined);
}

async function remove(guest: boolean) {
  try {
    await (guest ? panelApi.returnDevice(await ownId()) : panelApi.unbindDevice());
  } catch (reason) {
    if (!(await isRidOfIt(reason, guest))) throw reason;
  }
}

/** To the cloud, a guest whose access was taken back before is nobody. */
const noSuchUser = 14314;

/** Whether there was nothing left to remove, or only the answer was lost. */
async function isRidOfIt(reason: unknown, guest: boolean) {
  if (isGone(reason) || (guest && failureOf(reason).code === noSuchUser)) return true;
  return wasLost(reason) && readDevice().then(() => false, isGone);
}

/** The host alone knows it: where it doesn't say, the network is not to blame. */
const ownId = async () => requireField(await getUser().catch((): UserInfo => ({})), 'userId').userId;

const styles = StyleSheet.create({ block: { alignItems: 'center', justifyContent: 'center' } });
