import { useEffect, useState } from 'react';
import { wasLost } from '../../../../core/screen/failures';
import { tell, tellFailure } from '../../../../device/failures';
import { deviceCalls } from '../../deviceCalls';
import { panelStore } from '../../panel';
import type { Voice } from '../../panelApi';
import { t } from '../../texts';
import { entryOf, membersOf, type Named, named, refOf } from '../../thingModel';
import { useValue, valuesStore } from '../../values';

/** In ms. */
const period = 5000;
const timeLimit = 120_000;

/** The voice that the device speaks with. It loads another one by itself, which takes a while. */
export function useVoice() {
  const { value, isWaiting, isUnread, readAgain } = useValue('voice');
  const members = membersOf(entryOf(panelStore.getState().panel.thingModel.properties, 'voice'));
  const inUse = String(named(members, value as Named).id ?? '');
  const [awaited, setAwaited] = useState<string>();

  useEffect(() => {
    if (!awaited) return;
    const look = setInterval(() => valuesStore.dispatch.values.check(['voice']), period);
    const limit = setTimeout(() => {
      setAwaited(undefined);
      tell(t('voice:late'));
    }, timeLimit);
    return () => {
      clearInterval(look);
      clearTimeout(limit);
    };
  }, [awaited]);

  useEffect(() => {
    if (awaited === inUse) setAwaited(undefined);
  }, [awaited, inUse]);

  async function choose({ id, fileUrl }: Voice) {
    setAwaited(String(id));
    try {
      await deviceCalls.write('voice', {
        [String(refOf(members, 'language'))]: fileUrl,
        [String(refOf(members, 'id'))]: id,
      });
    } catch (reason) {
      tellFailure(reason);
      // It may be loading all the same.
      if (!wasLost(reason)) setAwaited(undefined);
    }
  }

  return { inUse, awaited, isWaiting, isUnread, readAgain, choose };
}
