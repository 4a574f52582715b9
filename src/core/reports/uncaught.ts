export interface Watch {
  error: (error: unknown) => void;
  rejection: (reason: unknown) => void;
}

interface Hermes {
  enablePromiseRejectionTracker?: (options: {
    allRejections: boolean;
    onUnhandled: (id: number, reason: unknown) => void;
  }) => void;
}

/** Hears of everything that no code caught, which then ends there: the module goes on. */
export function watchUncaught({ error, rejection }: Watch) {
  ErrorUtils.setGlobalHandler(error);
  const { HermesInternal } = globalThis as { HermesInternal?: Hermes };
  HermesInternal?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_, reason) => rejection(reason),
  });
}
