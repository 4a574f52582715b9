import { useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { record } from '../shell/record';
import { useBackKey } from './useBackKey';

type Ask = (leave: () => void) => void;

/** The questions that stand between the user and the way out, by the route that asks. */
const questions = new Map<string, Ask>();

let isDone = false;

/** In ms. */
const aGlance = 1000;

/** For a screen whose work is done: what it still takes for unsaved has just been saved. */
export function withoutQuestion(move: () => void) {
  isDone = true;
  try {
    move();
  } finally {
    isDone = false;
  }
}

/** From the module's only screen back to the host, after that screen's question if it has one. */
export function leaveModule(routeKey = '') {
  const leave = () => {
    record()
      .leave()
      .catch(() => undefined);
  };
  const ask = questions.get(routeKey);
  // A toast closes with the container, so there must be time to read it.
  if (isDone) setTimeout(leave, aGlance);
  else if (ask) ask(leave);
  else leave();
}

/**
 * Asks before changes are lost that are not saved yet, whether the user leaves by the arrow, the back key or a swipe.
 * `ask` calls `leave` where they insist.
 */
export function useUnsaved(isUnsaved: boolean, ask: Ask) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const latest = useRef(ask);
  latest.current = ask;

  usePreventRemove(isUnsaved, ({ data: { action } }) => {
    const leave = () => navigation.dispatch(action);
    if (isDone) leave();
    else latest.current(leave);
  });
  useBackKey(isUnsaved, () => (navigation.canGoBack() ? navigation.goBack() : leaveModule(key)));
  useEffect(() => {
    if (!isUnsaved) return;
    questions.set(key, (leave) => latest.current(leave));
    return () => {
      questions.delete(key);
    };
  }, [isUnsaved, key]);
}
