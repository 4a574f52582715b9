import { useEffect, useState } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { observeContainer } from '../bridge/containerState';
import { tellPlansNow } from '../bridge/operations';
import { UiRoot } from '../ui/UiRoot';
import { ErrorGuard } from './ErrorGuard';
import { beginTiming } from './firstScreen';
import { Navigator } from './Navigator';
import { StartFailure } from './StartFailure';
import { type LaunchParams, useStart } from './start';

/** What the host draws for every entry: nothing until the start is through, then the navigator. */
export function ModuleRoot(launch: LaunchParams) {
  useState(() => beginTiming(launch));
  useEffect(observeContainer, []);
  useEffect(() => tellPlansNow, []);
  const { state, tryAgain } = useStart(launch);
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <ErrorGuard>
        <UiRoot>
          {state === 'ready' && (
            <ErrorGuard>
              <Navigator />
            </ErrorGuard>
          )}
          {state === 'failed' && <StartFailure onTryAgain={tryAgain} />}
        </UiRoot>
      </ErrorGuard>
    </SafeAreaProvider>
  );
}
