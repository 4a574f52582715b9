/*
 * Runs the start and draws the opening view until its state is `ready`, then the navigator with
 * any companion. The inner guard answers a screen's failure with a fresh start, while the outer
 * one covers the opening view and `UiRoot` too.
 */
import { useEffect, useRef, useState } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { observeContainer } from '../bridge/containerState';
import { tellPlansNow } from '../bridge/operations';
import { beginTiming } from '../reports/firstScreen';
import { UiRoot } from '../ui/UiRoot';
import { ErrorGuard } from './ErrorGuard';
import { Navigator } from './Navigator';
import { record } from './record';
import { StartFailure } from './StartFailure';
import { type LaunchParams, useStart } from './start';
import { resetStore } from './store';

/** What the host draws for every entry: the navigator, once the start is through. */
export function ModuleRoot(launch: LaunchParams) {
  useState(() => beginTiming(launch));
  useEffect(observeContainer, []);
  // The effect returns `tellPlansNow` as its cleanup, so it runs when the module is unmounted, not
  // when it is mounted.
  useEffect(() => tellPlansNow, []);
  const { state, reason, tryAgain } = useStart(launch);
  const { Opening = StartFailure, Companion } = record();
  const startsAnew = useRef(record().keeps !== undefined);

  /** A kept answer may be what can't be drawn, so the module starts once more without any. */
  function startAnew() {
    // One restart at most: a second failure leaves the error page standing. `ErrorGuard` has
    // called `keptAnswers.forget()` before this runs, so the new start doesn't bring the old
    // answers back.
    if (!startsAnew.current) return;
    startsAnew.current = false;
    resetStore();
    tryAgain();
  }
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <ErrorGuard>
        <UiRoot>
          {state === 'ready' ? (
            <ErrorGuard onFailure={startAnew}>
              <Navigator />
              {Companion && <Companion />}
            </ErrorGuard>
          ) : (
            <Opening failed={state === 'failed'} reason={reason} onTryAgain={tryAgain} />
          )}
        </UiRoot>
      </ErrorGuard>
    </SafeAreaProvider>
  );
}
