import { useEffect, useState } from 'react';
import { host } from '../../../core/bridge/operations';
import { getPosition, isSilence, type Position } from '../../../core/phone/position';
import { isAndroid } from '../../../core/phone/system';
import { useReturned } from '../../../core/screen/useReturned';

/** `refused`: the user does not let the phone say where it is. `unable`: it has no maps. */
export type Denial = 'refused' | 'unable';

interface Whereabouts {
  position?: Position;
  denied?: Denial;
}

/**
 * Where the phone is, or why it does not say. Who then goes to the phone's settings finds the screen closed when they
 * come back, by `leave`, and can open it anew.
 */
export function usePosition(leave: () => void) {
  const [found, setFound] = useState<Whereabouts & { at?: number }>({});
  useEffect(() => {
    find().then((whereabouts) => setFound({ ...whereabouts, at: Date.now() }));
  }, []);
  useReturned(() => {
    // The phone's own question hides the app too, and its end is no return.
    if (found.denied && Date.now() - (found.at ?? 0) > aMoment) leave();
  });
  return found;
}

const aMoment = 1000;

async function find(): Promise<Whereabouts> {
  if (isAndroid() && !(await hasMaps())) return { denied: 'unable' };
  try {
    return { position: await getPosition() };
  } catch (reason) {
    // An Android phone that says nothing is one whose Google services do not work.
    return { denied: isAndroid() && isSilence(reason) ? 'unable' : 'refused' };
  }
}

const hasMaps = () =>
  host.getApplicationInfo().then(
    ({ isSupportGooglePlayService }) => String(isSupportGooglePlayService) === 'true',
    () => false,
  );
