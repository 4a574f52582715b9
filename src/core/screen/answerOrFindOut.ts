import { wasLost } from './failures';

/**
 * Ends a write whose answer was lost as what it was: `find` asks what has become of it, and gives what the answer
 * would have told, or nothing where it was not done.
 */
export async function answerOrFindOut<Answer, Found = Answer>(
  write: Promise<Answer>,
  find: () => Promise<Found | false | undefined>,
): Promise<Answer | Found> {
  try {
    return await write;
  } catch (reason) {
    const found = wasLost(reason) && (await find().catch(() => undefined));
    if (!found) throw reason;
    return found;
  }
}

/**
 * Sends a request that waits for somebody's yes. Nothing but a second one tells whether it has arrived: while the first
 * waits, that is refused as pending.
 */
export const requestOnce = (request: () => Promise<unknown>, isPending: (refusal: unknown) => boolean) =>
  answerOrFindOut(request(), () => request().then(() => true, isPending));
