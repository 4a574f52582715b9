import { listenToReturns } from './useReturned';

interface Looking {
  /** In ms. */
  period: number;
  /** For how long to look, in ms. Time in which the phone slept doesn't count: nobody looked. */
  patience: number;
  /** Asks how far it is. It fails where there was no answer. */
  look: () => Promise<unknown>;
  /** It took too long, or could not be asked for too often, and then why. */
  onLate: (reason?: unknown) => void;
}

const mostFailures = 10;

/** Looks now and again after something that takes its time elsewhere. Gives what ends the looking. */
export function lookUntil({ period, patience, look, onLate }: Looking) {
  let looks = 0;
  let failures = 0;
  let isOver = false;
  const timer = setInterval(lookOnce, period);
  const stopListening = listenToReturns(lookOnce);
  lookOnce();
  return stop;

  function stop() {
    isOver = true;
    clearInterval(timer);
    stopListening();
  }

  /** Only an answer proves that it is late. */
  async function lookOnce() {
    const isLast = looks++ * period >= patience;
    try {
      await look();
      if (isLast) giveUp();
    } catch (reason) {
      if (++failures === mostFailures) giveUp(reason);
    }
  }

  function giveUp(reason?: unknown) {
    if (isOver) return;
    stop();
    onLate(reason);
  }
}
