import { useEffect, useRef, useState } from 'react';
import { wasLost } from '../../core/screen/failures';
import { readAgain } from '../../core/screen/readAgain';
import { useLoad } from '../../core/screen/useLoad';
import { tellFailure } from '../../device/failures';
import { groupApi, type LampGroup, type Light } from './groupApi';

interface Change {
  control: string;
  light: Light;
}

/**
 * What the lamps of the group are like, and what the user wants of them. Lamps give white or coloured light by a
 * property that several controls write, so one change at a time is on its way; of each control the newest one waits.
 */
export function useLampGroup() {
  const [confirmed, setConfirmed] = useState<Light>({});
  const [changes, setChanges] = useState<readonly Change[]>([]);
  const ended = useRef(0);
  const { answer, ...loaded } = useLoad(read, { forgets: true });
  const [underWay] = changes;

  useEffect(() => {
    if (!underWay) return;
    const { light } = underWay;
    groupApi
      .setProperties(light)
      .finally(() => {
        ended.current++;
      })
      .then(
        () => setConfirmed((confirmed) => ({ ...confirmed, ...light })),
        (reason) => {
          if (wasLost(reason)) readAgain();
          tellFailure(reason);
        },
      )
      .finally(() => setChanges(([, ...waiting]) => waiting));
  }, [underWay]);

  /** An answer that a change has overtaken may still tell of the light before it. */
  async function read(): Promise<LampGroup> {
    const before = ended.current;
    const group = await groupApi.getGroup();
    if (before !== ended.current) return read();
    setConfirmed(lightOf(group));
    return group;
  }

  return {
    ...loaded,
    group: answer,
    light: Object.assign({}, confirmed, ...changes.map(({ light }) => light)) as Light,
    change: (control: string, light: Light) =>
      setChanges(([underWay, ...waiting]) => [
        ...(underWay ? [underWay] : []),
        ...waiting.filter((change) => change.control !== control),
        { control, light },
      ]),
  };
}

/** Values come as numbers or texts. One that is neither was not read. */
function lightOf({ properties = [] }: LampGroup): Light {
  const values = properties
    .flatMap((control) => control.properties ?? [])
    .map(({ property, value }) => [property, Number.parseInt(String(value), 10)] as const);
  return Object.fromEntries(values.filter(([, value]) => !Number.isNaN(value)));
}
