import { useEffect, useState } from 'react';
import { loading } from '../../core/ui/loading';
import { tellFailure } from './tellFailure';

/**
 * Asks the cloud as soon as the screen opens. What comes back acts on the answer when the user wants it: a question
 * that has failed by then is asked again, and when that fails too the user is told.
 */
export function useAsked<Answer>(question: () => Promise<Answer>) {
  const [ask] = useState(() => {
    let asked: Promise<Answer> | undefined;
    return () => {
      asked ??= question().catch((failure) => {
        asked = undefined;
        throw failure;
      });
      return asked;
    };
  });

  useEffect(() => {
    ask().catch(() => undefined);
  }, [ask]);

  return async (act: (answer: Answer) => unknown) => {
    try {
      await act(await loading.during(ask()));
    } catch {
      tellFailure();
    }
  };
}
