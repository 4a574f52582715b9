import { useState } from 'react';
import { useAsked } from '../useAsked';

/** What the device tells. What a page of the host has told since counts until the device tells something newer. */
export function useTold<Answer>(ask: () => Promise<Answer>) {
  const { answer, failed, reload } = useAsked(ask);
  const [newer, setNewer] = useState<{ over?: Answer; answer: Answer }>();
  const told = newer && newer.over === answer ? newer.answer : answer;
  return {
    told,
    isWaiting: !told,
    isUnread: !told && failed,
    readAgain: reload,
    tellNewer: (told: Answer) => setNewer({ over: answer, answer: told }),
  };
}
