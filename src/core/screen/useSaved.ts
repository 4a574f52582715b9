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
  const { changes } = useStore((state) => state.saved);
  const { answer, ...loaded } = useLoad<{ held: Answer; before: number }>((soFar) => {
    const before = getState().saved.changes.length;
    return ask((held) => soFar({ held, before })).then((held) => ({ held, before }));
  }, rules);
  const stands = (held: Answer, { to, make }: Change) =>
    to === saved?.of ? (make(held as never) as Answer) : held;
  return { ...loaded, answer: answer && changes.slice(answer.before).reduce(stands, answer.held) };
}
