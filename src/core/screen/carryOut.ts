import { model, storeOf } from '../shell/store';
import { answerOrFindOut } from './answerOrFindOut';
import { wasLost } from './failures';
import { useInFront } from './useInFront';

/** A write whose answer was lost, while nobody can say what has become of it. */
interface LostWrite {
  find: () => Promise<unknown>;
  news: (done: never) => void;
}

export const lostWrites = model({
  state: { open: [] as LostWrite[] },
  reducers: { add: ({ open }, lost: LostWrite) => ({ open: [...open, lost] }) },
});

const { dispatch, getState } = storeOf<{ lostWrites: typeof lostWrites }>();

/**
 * Writes, and then runs `news`, which tells the user and the host app. Where the answer is lost, `find` gives what it
 * would have told, or nothing where the write was not done. If nobody can say, `news` runs once it is known to be done,
 * and whoever tries again doesn't do it twice.
 */
export async function carryOut<Answer, Found = Answer>(
  write: () => Promise<Answer>,
  find: () => Promise<Found | false | undefined>,
  news: (done: Answer | Found) => void,
): Promise<Answer | Found> {
  const earlier = (await settle()) && (await find());
  if (earlier) return earlier;
  try {
    const done = await answerOrFindOut(write(), find);
    news(done);
    return done;
  } catch (reason) {
    if (wasLost(reason)) dispatch.lostWrites.add({ find, news });
    throw reason;
  }
}

/** Finds out what has become of them. For the pages that people come back to after a write. */
export function useLostWrites() {
  useInFront(() => {
    settle().catch(() => undefined);
    return undefined;
  });
}

/** Finds out what has become of them, and says whether there were any. */
async function settle() {
  const { open } = getState().lostWrites;
  if (open.length === 0) return false;
  dispatch.lostWrites.update({ open: [] });
  await Promise.all(open.map(end));
  return true;
}

async function end(lost: LostWrite) {
  try {
    const done = await lost.find();
    if (done) lost.news(done as never);
  } catch (reason) {
    if (!wasLost(reason)) return;
    dispatch.lostWrites.add(lost);
    throw reason;
  }
}
