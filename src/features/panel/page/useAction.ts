import { useTask } from '../../../core/screen/useTask';
import { tellFailure } from '../../../device/failures';
import { onlyTellsDevice, runLogics } from '../actions';
import type { NodeProps } from './useNode';

/** What a press on a node does, where its template wants anything done: the device is asked once at a time. */
export function useAction({ node, settings: { action } }: NodeProps) {
  const pressed = useTask({ holdsPage: false });
  const told = useTask();
  const tell = (command: () => Promise<unknown>) => told.run(command, tellFailure);
  return {
    busy: pressed.busy || (told.busy && onlyTellsDevice(node, action)),
    onPress: action ? () => pressed.ask(() => runLogics(node, action, tell), tellFailure) : undefined,
  };
}
