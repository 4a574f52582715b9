import { storage } from '../phone/storage';

/** What the module has read or kept, by its keys on the phone. */
const used = new Set<string>();
let isAtFault = false;

/**
 * The cloud's answers that the phone keeps, so that a module has something to show at once. If one of them can't be
 * drawn, the module would fail at each start before it asks for another. So a fault makes it forget them all, and it
 * keeps none until it is opened again.
 */
export const keptAnswers = {
  recall<Answer>(key: string) {
    used.add(key);
    return storage.get<Answer>(key);
  },
  async keep(key: string, answer: unknown) {
    if (isAtFault) return;
    used.add(key);
    await storage.save(key, answer);
  },
  forget() {
    isAtFault = true;
    for (const key of used) storage.delete(key).catch(() => undefined);
  },
};

export function resetKeptAnswers() {
  used.clear();
  isAtFault = false;
}
