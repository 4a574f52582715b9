import { model, storeOf } from '../shell/store';
import { useLoad } from './useLoad';

interface Change {
  to: string;
  make: (held: never) => unknown;
}

const saved = model({
  state: { changes: [] as Change[] },
  reducers: { add: ({ changes }, change: Change) => ({ changes: [...changes, change] }) },
});

const { dispatch, getState, useStore } = storeOf({ saved });

/** What is saved of something that several pages show. */
export interface Saved<Held> {
  of: string;
  /** A page may have read it with the change by then, so `make` must do no harm twice. */
  add: (make: (held: Held) => Held) => void;
}

export function savedOf<Held>(...names: unknown[]): Saved<Held> {
  const of = names.join();
  return { of, add: (make) => dispatch.saved.add({ to: of, make }) };
}

interface Read<Held> {
  held: Held;
  /** How much had been saved, of anything, when it was asked for. */
  before: number;
}

/** For whoever is about to ask: what it gives marks the answer, so that `useStanding` knows what came after. */
export function beginReading() {
  const before = getState().saved.changes.length;
  return <Held>(held: Held): Read<Held> => ({ held, before });
}

/** What was read, with what was `saved` of it since that reading began. */
export function useStanding<Held>(saved: Saved<Held> | undefined) {
  const { changes } = useStore((state) => state.saved);
  return <Answer extends Held>({ held, before }: Read<Answer>) =>
    changes
      .slice(before)
      .reduce((held, { to, make }) => (to === saved?.of ? (make(held as never) as Answer) : held), held);
}

/** Asks, and may give a part of the answer before it is whole. */
export type Ask<Answer> = (soFar: (answer: NoInfer<Answer>) => void) => Promise<Answer>;

/**
 * `useLoad` for what other pages change: what was `saved` of it stands here until a reading that began later succeeds.
 */
export function useSaved<Answer extends Held, Held = unknown>(
  saved: Saved<Held> | undefined,
  ask: Ask<Answer>,
  rules?: { about?: unknown; onFailure?: (reason: unknown) => void },
) {
  const standing = useStanding(saved);
  const { answer, ...loaded } = useLoad<Read<Answer>>((soFar) => {
    const read = beginReading();
    return ask((held) => soFar(read(held))).then(read);
  }, rules);
  return { ...loaded, answer: answer && standing(answer) };
}
