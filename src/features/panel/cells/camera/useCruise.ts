import { useState } from 'react';
import { useTask } from '../../../../core/screen/useTask';
import { tellFailure } from '../../../../device/failures';
import { useNews } from '../../ownNotices';
import { useAsked } from '../../useAsked';
import { readCruise, setCruise } from './cruise';

/** How the camera looks around, whoever changes it. Nothing is written before it is known. */
export function useCruise() {
  const { answer, failed, reload } = useAsked(readCruise);
  const { busy, run } = useTask();
  const [changed, setChanged] = useState<string>();
  useNews(reload);

  return {
    cruise: answer,
    failed,
    reload,
    /** What the user has changed, until the camera has taken it. */
    changing: busy ? changed : undefined,
    change: (name: string, change: Parameters<typeof setCruise>[0]) =>
      run(async () => {
        setChanged(name);
        await setCruise(change);
        await reload();
      }, tellFailure),
  };
}
