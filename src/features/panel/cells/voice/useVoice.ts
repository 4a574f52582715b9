import { useEffect, useRef, useState } from 'react';
import { wasLost } from '../../../../core/screen/failures';
import { lookUntil } from '../../../../core/screen/lookUntil';
import { tell, tellFailure, whyFailed } from '../../../../device/failures';
import { deviceCalls } from '../../deviceCalls';
import { panelStore } from '../../panel';
import type { Voice } from '../../panelApi';
import { t } from '../../texts';
import { entryOf, membersOf, type Named, named, refOf } from '../../thingModel';
import { useValue, valuesStore } from '../../values';

interface Choice {
  id: string;
  /** The device has agreed to load it, or has yet to answer. Otherwise it may be loading it all the same. */
  isSure: boolean;
}

/** The voice that the device speaks with. It loads another one by itself, which takes a while. */
export function useVoice() {
  const { value, isWaiting, isUnread, readAgain } = useValue('voice');
  const members = membersOf(entryOf(panelStore.getState().panel.thingModel.properties, 'voice'));
  const inUse = String(named(members, value as Named).id ?? '');
  const [choice, setChoice] = useState<Choice>();
  const latest = useRef(choice);
  latest.current = choice;
  const chosen = choice?.id;

  useEffect(() => {
    if (chosen === undefined) return;
    return lookUntil({
      period: 5000,
      patience: 120_000,
      look: () => valuesStore.dispatch.values.lookAt(['voice']),
      onLate(reason) {
        if (latest.current?.isSure) tell(reason ? whyFailed(reason) : t('voice:late'));
        setChoice(undefined);
      },
    });
  }, [chosen]);

  useEffect(() => setChoice((now) => (now?.id === inUse ? undefined : now)), [inUse]);

  async function choose({ id, fileUrl }: Voice) {
    const mine = { id: String(id), isSure: true };
    setChoice(mine);
    try {
      await deviceCalls.write('voice', {
        [String(refOf(members, 'language'))]: fileUrl,
        [String(refOf(members, 'id'))]: id,
      });
      // It has loaded again what it speaks already.
      if (mine.id === inUse) setChoice((now) => (now === mine ? undefined : now));
    } catch (reason) {
      tellFailure(reason);
      setChoice((now) => (now === mine ? (wasLost(reason) ? { ...mine, isSure: false } : undefined) : now));
    }
  }

  const awaited = choice?.isSure ? chosen : undefined;
  return { inUse, awaited, isWaiting, isUnread, readAgain, choose };
}
