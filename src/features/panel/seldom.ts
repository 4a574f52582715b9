/** In ms. */
const rest = 3000;

/** Asks at once, and then every few seconds at most, one question at a time, however often it is wanted. */
export function seldom(ask: () => Promise<unknown>) {
  let isWanted = false;
  let isAsking = false;

  return {
    async want() {
      isWanted = true;
      if (isAsking) return;
      isAsking = true;
      while (isWanted) {
        isWanted = false;
        const rested = new Promise((resolve) => setTimeout(resolve, rest));
        await ask().catch(() => undefined);
        await rested;
      }
      isAsking = false;
    },
    stop() {
      isWanted = false;
    },
  };
}
