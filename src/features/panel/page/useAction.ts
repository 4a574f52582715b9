import { useTask } from '../../../core/screen/useTask';
import { tellFailure } from '../../../device/failures';
import { press } from '../actions';
import type { NodeProps } from './useNode';

/** What a press on a node does, where its template wants anything done: the device is asked once at a time. */
export function useAction({ node, settings: { action } }: NodeProps) {
  const { busy, run } = useTask();
  return { busy, onPress: action ? () => run(() => press(node, action), tellFailure) : undefined };
}
