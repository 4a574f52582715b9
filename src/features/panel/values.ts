import { useEffect } from 'react';
import { wasLost } from '../../core/screen/failures';
import { useMissing } from '../../core/screen/useMissing';
import { model, storeOf } from '../../core/shell/store';
import { tellFailure } from '../../device/failures';
import { deviceCalls } from './deviceCalls';
import { thingModel, useOnline } from './panel';
import { createQuestions } from './questions';
import { createReactions } from './reactions';
import { unread } from './rules';
import { type Ability, meaningOf, own } from './template';
import { type Named, nameOf } from './thingModel';
import { onlyDeviceTells } from './valueNames';

interface Known {
  /** Missing until something has told it. */
  value?: unknown;
  /** What is being written; until the device has taken it, the former value counts. */
  written?: { value: unknown };
}

/** What is known of the device, by property, by service and output ("DeviceInfo.shareUser"), or by any other key. */
const values = model({
  state: {} as Record<string, Known>,
  effects: ({ getState, update }) => {
    const knownOf = (name: string): Known => own(getState(), name) ?? nothing;
    let turn = 0;
    /** When each was told, or else asked for: answers may cross on their way. */
    const turns = new Map<string, number>();
    /** Whether something has been heard of it since. */
    const isNewer = (name: string, than: number) => (turns.get(name) ?? 0) > than;

    const { readNow, ...questions } = createQuestions({ getState, takeAnswer });
    const reactions = createReactions({ heldAs, write });

    /** The one way in: a value is there first, then the template's rules hear of it. */
    function take(news: Named, told = ++turn) {
      const arrivals = Object.entries(news)
        .filter(([name]) => !isNewer(name, told))
        .map(([name, value]) => ({ name, value, former: knownOf(name).value }));
      for (const { name } of arrivals) turns.set(name, told);
      // Some devices tell the same again and again.
      const changed = arrivals.filter(({ value, former }) => value !== former);
      if (changed.length > 0) {
        update(Object.fromEntries(changed.map(({ name, value }) => [name, { ...knownOf(name), value }])));
      }
      reactions.react(arrivals);
    }

    /** An answer is as old as its question. */
    async function takeAnswer(answer: Promise<Named>) {
      const asked = ++turn;
      take(await answer, asked);
    }

    /** What the device holds once it has taken what is being written. */
    function heldAs(name: string) {
      const { value, written } = knownOf(name);
      return written ? written.value : value;
    }

    async function write(name: string, value: unknown) {
      if (value === heldAs(name)) return;
      const mine = { value };
      const begun = ++turn;
      const isTaken = () => meaningOf(knownOf(name).value) === meaningOf(value);
      update({ [name]: { ...knownOf(name), written: mine } });
      try {
        await deviceCalls.write(name, value);
        // Where something else was reported meanwhile, only the device knows which came last.
        if (!isNewer(name, begun)) take({ [name]: value });
        else if (!isTaken()) await readNow([name]);
      } catch (reason) {
        if (!wasLost(reason)) throw reason;
        // The device may have taken it, and only its answer was lost.
        await readNow([name]);
        if (!isTaken()) throw reason;
      } finally {
        if (knownOf(name).written === mine) update({ [name]: { ...knownOf(name), written: undefined } });
      }
    }

    return {
      take,
      ...questions,

      /** Writes what a person has chosen, and tells them why where it was not taken. Gives whether it was. */
      writeChoice({ name, value }: { name: string; value: unknown }) {
        reactions.beginAnew();
        return write(name, value).then(
          () => true,
          (reason: unknown) => {
            tellFailure(reason);
            return false;
          },
        );
      },
    };
  },
});

export const valuesStore = storeOf({ values });

const { dispatch, getState } = valuesStore;

/** For what is no component. It may be `unread`. */
export const knownValue = (name: string) => own(getState().values, name)?.value;

/** One and the same for all that is unread: what one call could not read is rarely missing alone. */
const readAgain = () => dispatch.values.readAgain();

/** Follows what is known under a key, without asking the device. Nobody knows how a device does that is away. */
export function useKnown(name = '') {
  const isOnline = useOnline();
  const known = valuesStore.useStore(({ values }) => own(values, name)) ?? nothing;
  const { value: told, written } = isOnline || !onlyDeviceTells(name) ? known : lost;
  const isUnread = told === unread;
  const value = isUnread ? undefined : told;
  return {
    /** Missing until it is known, and where it could not be read. */
    value,
    /** What somebody has just chosen, until the device has answered. */
    chosen: written ? written.value : value,
    isUnread,
    /** On its way from the device or to it. */
    isWaiting: told === undefined || written !== undefined,
    readAgain: useMissing(isUnread, readAgain),
  };
}

const nothing: Known = {};
const lost: Known = { value: unread };

/** What a widget stands for: a property, which its page has read, or what a service has put out. */
export function useAbility({ type, value: name = '' }: Ability = {}) {
  const known = useKnown(name);
  const isOutput = type === 'services';
  return {
    ...known,
    // The service may never be called.
    ...(isOutput && { isWaiting: false, isUnread: known.value === undefined }),
    /** Writes what somebody has chosen. It shows once the device has taken it. Gives whether it has. */
    write: (value: unknown) => dispatch.values.writeChoice({ name, value }),
  };
}

/** The same for a property that no template names, by its identifier or ref: read when it is first shown. */
export function useValue(nameOrRef = '') {
  const name = nameOf(thingModel().properties, nameOrRef);
  useEffect(() => {
    if (name) dispatch.values.read({ properties: [name] });
  }, [name]);
  return useAbility({ value: name });
}
