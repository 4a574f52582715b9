import { model, storeOf } from '../shell/store';
import { answerOrFindOut } from './answerOrFindOut';
import { wasLost } from './failures';
import { useInFront } from './useInFront';

/** A write whose answer was lost, while nobody can say what has become of it. */
interface Doubt {
  find: () => Promise<unknown>;
  news: (done: never) => void;
}

export const doubts = model({
  state: { open: [] as Doubt[] },
  reducers: { add: ({ open }, doubt: Doubt) => ({ open: [...open, doubt] }) },
});

const { dispatch, getState } = storeOf<{ doubts: typeof doubts }>();

/**
 * Writes, and then runs `news`, which tells the user and the host app. Where the answer is lost, `find` gives what it would
 * have told, or nothing where the write was not done. If nobody can say, `news` runs once it is known to be done, and
 * whoever tries again doesn't do it twice.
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
    if (wasLost(reason)) dispatch.doubts.add({ find, news });
    throw reason;
  }
}

/** For the pages that people come back to after a write: there its end is found out. */
export function useLateNews() {
  useInFront(() => {
    settle().catch(() => undefined);
    return undefined;
  });
}

/** Ends the doubts, and says whether there were any. */
async function settle() {
  const { open } = getState().doubts;
  if (open.length === 0) return false;
  dispatch.doubts.update({ open: [] });
  await Promise.all(open.map(end));
  return true;
}

async function end(doubt: Doubt) {
  try {
    const done = await doubt.find();
    if (done) doubt.news(done as never);
  } catch (reason) {
    if (!wasLost(reason)) return;
    dispatch.doubts.add(doubt);
    throw reason;
  }
}
