import { t } from '../language/commonTexts';
import { currentPage } from '../shell/navigation';
import { model, storeOf } from '../shell/store';
import { toast } from '../ui/toast';
import { answerOrFindOut } from './answerOrFindOut';
import { wasLost } from './failures';
import { useInFront } from './useInFront';

/** A write whose answer was lost, while nobody can say what has become of it. */
interface LostWrite {
  find: () => Promise<unknown>;
  news: (done: never) => void;
  /** Where it was asked for. */
  page?: string;
  wish?: string;
}

const lostWrites = model({
  state: { open: [] as LostWrite[] },
  reducers: { add: ({ open }, lost: LostWrite) => ({ open: [...open, lost] }) },
});

const { dispatch, getState } = storeOf({ lostWrites });

/**
 * Writes, and then runs `news`, which tells the user and the host app. Where the answer is lost, `find` gives what it
 * would have told, or nothing where the write was not done. If nobody can say, `news` runs once it is known to be done,
 * and whoever tries again doesn't do it twice.
 *
 * `wish` is what a form asks for that makes something new. Where the user has changed it between two tries, and the first
 * was done after all, there is no second one beside it: they are told to look at what there is.
 */
export async function carryOut<Answer, Found = Answer>(
  write: () => Promise<Answer>,
  find: () => Promise<Found | false | undefined>,
  news: (done: Answer | Found) => void,
  wish?: unknown,
) {
  const own = { find, news, page: currentPage(), wish: JSON.stringify(wish) };
  const done = await settle();
  if (done?.some((earlier) => isOtherWish(earlier, own))) return void toast.info(t('common_changed'), 3);
  if (done && (await find())) return;
  try {
    news(await answerOrFindOut(write(), find));
  } catch (reason) {
    if (wasLost(reason)) dispatch.lostWrites.add(own);
    throw reason;
  }
}

const isOtherWish = (one: LostWrite, other: LostWrite) =>
  Boolean(one.wish && other.wish) && one.page === other.page && one.wish !== other.wish;

/** Finds out what has become of them. For the pages that people come back to after a write. */
export function useLostWrites() {
  useInFront(() => {
    settle().catch(() => undefined);
    return undefined;
  });
}

/** Finds out what has become of them, if there are any, and gives those that were done. */
async function settle() {
  const { open } = getState().lostWrites;
  if (open.length === 0) return undefined;
  dispatch.lostWrites.update({ open: [] });
  const done = await Promise.all(open.map(end));
  return open.filter((_, index) => done[index]);
}

async function end(lost: LostWrite) {
  try {
    const done = await lost.find();
    if (done) lost.news(done as never);
    return Boolean(done);
  } catch (reason) {
    if (!wasLost(reason)) return false;
    dispatch.lostWrites.add(lost);
    throw reason;
  }
}
