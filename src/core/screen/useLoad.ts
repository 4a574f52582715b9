import { useCallback, useRef, useState } from 'react';
import { noteMistake } from '../reports/errorReports';
import { useInFront } from './useInFront';
import { useMissing } from './useMissing';

interface Loaded<Answer> {
  /** The last answer. It stays while the next one is on its way, and when that one fails. */
  answer?: Answer;
  loading: boolean;
  failed: boolean;
  /** Why it failed, until it succeeds. */
  reason?: unknown;
  /** The turn in which the answer is still growing. */
  growing?: number;
}

/** What a page shows of the cloud, from `useLoad`: the answer itself, or what follows from it. */
export type Shown = Pick<Loaded<unknown>, 'answer' | 'failed' | 'reason'> & {
  loading?: boolean;
  reload: () => unknown;
};

/** Why a page can't show it yet. An answer may also say nothing, and is shown as that. */
export function lackOf(shown?: Shown): 'failed' | 'coming' | undefined {
  if (!shown || shown.answer !== undefined) return undefined;
  if (shown.failed) return 'failed';
  return shown.loading === false ? undefined : 'coming';
}

interface Rules<Answer> {
  /** What the question is about. When that changes, it is asked again. */
  about?: unknown;
  /** Keeps the first answer. Otherwise the question is asked each time that the user comes back to the screen. */
  once?: boolean;
  /** An answer is known no longer once the question fails. */
  forgets?: boolean;
  /** Keeps an answer for other screens too, unless a later question has taken its place. */
  keep?: (answer: Answer) => void;
  onFailure?: (reason: unknown) => void;
}

/**
 * What a screen shows of the cloud. An answer that comes when nobody waits for it any more is dropped. One that comes in
 * pieces can be shown as far as it is there, by `soFar`; it never takes the place of a whole one.
 */
export function useLoad<Answer>(
  ask: (soFar: (answer: NoInfer<Answer>) => void) => Promise<Answer>,
  { about, once = false, forgets = false, keep, onFailure }: Rules<NoInfer<Answer>> = {},
) {
  const [loaded, setLoaded] = useState<Loaded<Answer>>({ loading: true, failed: false });
  const latest = useRef({ ask, about, forgets, keep, onFailure });
  latest.current = { ask, about, forgets, keep, onFailure };
  const turn = useRef(0);
  const answered = useRef<{ about: unknown }>(undefined);

  const load = useCallback(async () => {
    const { ask, about, forgets, keep } = latest.current;
    const mine = ++turn.current;
    const isWanted = () => mine === turn.current;
    answered.current = undefined;
    // A screen that has just been drawn says so already, and need not be drawn again.
    setLoaded((loaded) => (loaded.loading ? loaded : { ...loaded, loading: true, failed: false }));
    const soFar = (answer: Answer) =>
      setLoaded((loaded) =>
        isWanted() && (loaded.answer === undefined || loaded.growing === mine)
          ? { answer, loading: true, failed: false, growing: mine }
          : loaded,
      );
    try {
      const answer = await ask(soFar);
      if (!isWanted()) return;
      answered.current = { about };
      keep?.(answer);
      setLoaded({ answer, loading: false, failed: false });
    } catch (reason) {
      noteMistake(reason);
      if (!isWanted()) return;
      setLoaded(({ answer }) => ({
        answer: forgets ? undefined : answer,
        loading: false,
        failed: true,
        reason,
      }));
      latest.current.onFailure?.(reason);
    }
  }, []);

  /** Asks by the way, in words of its own: only an answer changes what is shown. */
  const look = useCallback(async (ask: () => Promise<Answer>) => {
    const since = turn.current;
    const answer = await ask();
    if (since === turn.current) setLoaded({ answer, loading: false, failed: false });
  }, []);

  useInFront(() => {
    if (once && answered.current && answered.current.about === about) return undefined;
    load();
    return () => {
      turn.current++;
    };
  }, about);

  const reload = useMissing(loaded.failed, load);
  return { ...loaded, growing: loaded.growing !== undefined, reload, look };
}
