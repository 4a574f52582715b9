import type { Share } from '../../device/shares/share';
import type { Device } from './device';
import { listOf, type RightGroup, seniorConfigure } from './rights';

/** What is ticked before the user has chosen anything: of a share that exists, what it grants. */
export function firstChoice(groups: RightGroup[], { isChime }: Device, share?: Share) {
  const granted = share?.functions?.split(',') ?? (isChime ? ['configure'] : []);
  return listOf(groups)
    .filter(({ id, fixed }) => fixed || granted.includes(id))
    .map(({ id }) => id);
}

/** The chosen rights as the cloud and the host know them, in the order in which they are offered. */
export function functionsOf(groups: RightGroup[], choice: readonly string[], { kind, isChime }: Device) {
  const ids = listOf(groups)
    .map(({ id }) => id)
    .filter((id) => choice.includes(id));
  const isPlain = kind === 'other' || (kind === 'bluetoothLock' && isChime);
  return [...ids, ...(isPlain && ids.includes('configure') ? [seniorConfigure] : [])].join(',');
}
