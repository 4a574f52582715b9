import { useNotices } from '../../ownNotices';
import { panelStore } from '../../panel';
import { own } from '../../template';
import { useValue } from '../../values';

/** A camera's memory card. One that the camera cannot use has no room. */
export interface MemoryCard {
  state: 'missing' | 'normal' | 'broken';
  /** In GB. */
  used: number;
  room: number;
}

const bytesInGB = 2 ** 30;

/** What the camera tells of its card; nothing where that says neither that one is there nor how large it is. */
export function cardOf(told: unknown): MemoryCard | undefined {
  const { 14601: room, 14602: used = 0, 14603: state } = Object(told) as Record<string, unknown>;
  if (String(state) === '0') return { state: 'missing', used: 0, room: 0 };
  const [inUse, all] = [used, room ?? Number.NaN].map((bytes) => Number(bytes) / bytesInGB);
  if (Number.isNaN(all)) return undefined;
  return { state: all > 0 ? 'normal' : 'broken', used: inUse, room: all };
}

/** The card as the camera holds it by now. What nobody could read is neither missing nor broken. */
export function useMemoryCard() {
  const { value, isWaiting, readAgain } = useValue('StorageCapacity');
  const card = cardOf(value);
  useNotices(({ content }) => {
    if (content?.storageFormat) readAgain();
    if (own(formatEnds, content?.storageFormat)) panelStore.dispatch.panel.update({ formatting: undefined });
  });
  return { card, isWaiting, isUnread: !card && !isWaiting, readAgain };
}

export const roomInWords = ({ used, room }: MemoryCard) => `${used.toFixed(2)}G/${room.toFixed(2)}G`;

/** How the camera tells that a card is formatted or could not be, with the key of its words. */
export const formatEnds = { storageRecoverOk: 'formate_success', storageRecoverFail: 'formate_failed' };

/** What each state is called, by key. */
export const stateWords = { missing: 'no_storage', normal: 'normal', broken: 'abnormal' };
