import { useRef, useState } from 'react';

/** One piece of work at a time: what is asked for while it runs is dropped, so that nothing is sent twice. */
export function useTask() {
  const running = useRef(false);
  const [busy, setBusy] = useState(false);

  async function run(work: () => Promise<unknown>) {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    try {
      await work();
    } finally {
      running.current = false;
      setBusy(false);
    }
  }

  return { busy, run };
}
