import { useEffect } from 'react';
import type { DevicePostOptions } from '../../core/cloud/devicePost';
import { wasLost } from '../../core/screen/failures';
import { model, storeOf } from '../../core/shell/store';
import { withTimeLimit } from '../../core/shell/withTimeLimit';
import { tellFailure } from '../../device/failures';
import { changesStore } from './changes';
import { deviceCalls, isKnown } from './deviceCalls';
import { isOnlineNow, thingModel, useOnline } from './panel';
import { reactionsTo, unread } from './rules';
import { type Ability, meaningOf, own, type ServiceCall } from './template';
import { entryOf, type Named, nameOf } from './thingModel';

interface Known {
  /** Missing until something has told it. */
  value?: unknown;
  /** What is being written; until the device has taken it, the former value counts. */
  written?: { value: unknown };
}

const mostRounds = 3;
/** How long a device may take to report what it was told, in ms. */
const slowestReport = 10_000;
/** How long a press waits for what it depends on, in ms. */
const patience = 5000;

/** Of an output, as "DeviceInfo" of "DeviceInfo.shareUser". */
const serviceOf = (name: string) => name.split('.')[0];

function outputsOf(service: string) {
  const { outputData = [] } = entryOf(thingModel().services, service) ?? {};
  return outputData.map(({ identifier }) => `${service}.${identifier}`);
}

const keyed = (service: string, outputs: Named): Named =>
  Object.fromEntries(Object.entries(outputs).map(([name, value]) => [`${service}.${name}`, value]));

/** What is known of the device, by property, by service and output ("DeviceInfo.shareUser"), or by any other key. */
const values = model({
  state: {} as Record<string, Known>,
  effects: ({ getState, update }) => {
    const knownOf = (name: string): Known => own(getState(), name) ?? nothing;
    /** What the panel's pages call to know of the device, and what any product may tell of itself. */
    const followed = new Set<ServiceCall[]>([[{ identifier: 'DeviceInfo' }]]);
    let wanted: string[] = [];
    /** What the first page will want, which has been asked for already. */
    let ahead: string[] = [];
    /** When each property was last asked for. */
    const questions = new Map<string, number>();
    /** What the last question about was answered, if only by silence: older firmware doesn't tell all that its product has. */
    const answered = new Set<string>();
    let turn = 0;
    /** When each was told, or else asked for: answers may cross on their way. */
    const turns = new Map<string, number>();
    /** How often rules have written each since a person or the device set them off, and when the last write was done. */
    const rounds = new Map<string, { times: number; at: number }>();

    /** The one way in: a value is there first, then the template's rules hear of it. An answer is as old as its question. */
    function store(news: Named, told = ++turn) {
      const entries = Object.entries(news).filter(([name]) => !isNewer(name, told));
      for (const [name] of entries) turns.set(name, told);
      // Some devices tell the same again and again.
      const changed = entries.filter(([name, value]) => knownOf(name).value !== value);
      // And some tell it now as a number, now as a text.
      const isOther = ([name, value]: [string, unknown]) =>
        meaningOf(knownOf(name).value) !== meaningOf(value);
      const others = changed.filter(isOther);
      for (const [name, value] of changed) if (value === unread) forget(name);
      if (changed.length > 0) {
        update(Object.fromEntries(changed.map(([name, value]) => [name, { ...knownOf(name), value }])));
      }
      const known = entries.filter(([, value]) => value !== undefined);
      changesStore.dispatch.changes.changeByRules(
        known.flatMap((entry) => applyRules(entry, others.includes(entry))),
      );
    }

    /** Takes back what the rules have made of a value that nobody knows any more, such as the picture of a lit lamp. */
    function forget(name: string) {
      const { value } = knownOf(name);
      if (value !== undefined) changesStore.dispatch.changes.takeBack(reactionsTo(name, value).changes);
    }

    /** Writes what the rules want written, and gives what they change on the screen. */
    function applyRules([name, value]: [string, unknown], isChanged: boolean) {
      const { changes, writes } = reactionsTo(name, value);
      // A rule's own write comes back as the device's report.
      const isByRule = Date.now() - (rounds.get(name)?.at ?? 0) <= slowestReport;
      if (isChanged && !isByRule && writes.length > 0) rounds.clear();
      for (const { name, value } of writes) {
        // A device that tells as a text what it was told as a number would be told again and again.
        if (meaningOf(value) === meaningOf(heldAs(name))) continue;
        // Rules that contradict each other, or the device, would go on for ever.
        const { times = 0 } = rounds.get(name) ?? {};
        if (times === mostRounds) continue;
        const round = { times: times + 1, at: Number.POSITIVE_INFINITY };
        rounds.set(name, round);
        // Nobody waits for what a rule writes.
        write(name, value)
          .catch(() => undefined)
          .finally(() => {
            round.at = Date.now();
          });
      }
      return changes;
    }

    /** Whether something has been heard of it since. */
    const isNewer = (name: string, than: number) => (turns.get(name) ?? 0) > than;

    function readWanted() {
      const names = new Set(wanted.filter((name) => !ahead.includes(name)));
      wanted = [];
      ahead = [];
      // Nothing waits for what the product may turn out not to have.
      check([...names].filter(isKnown));
      check([...names].filter((name) => !isKnown(name)));
    }

    async function ask(names: string[], question: Promise<Named>) {
      for (const name of names) answered.delete(name);
      const told = await question;
      for (const name of names) answered.add(name);
      return told;
    }

    /** What the thing model lacks so far may not be asked for. */
    const askFor = (names: string[], options?: DevicePostOptions) =>
      ask(names.filter(isKnown), deviceCalls.read(names, options));

    /**
     * Reads what may have changed unseen. What has no answer is known no longer, unless it has been asked for again: a
     * device that was away may stay silent until long after it has answered another question.
     */
    async function check(names: string[]) {
      const asked = ++turn;
      for (const name of names) questions.set(name, asked);
      const told: Named = await askFor(names).catch(() => ({}));
      const settled = names.filter((name) => own(told, name) !== undefined || questions.get(name) === asked);
      store(Object.fromEntries(settled.map((name) => [name, own(told, name) ?? unread])), asked);
    }

    /** The same where something waits for the answer. It fails where there is none, and then changes nothing. */
    async function lookAt(names: string[]) {
      const asked = ++turn;
      store(await askFor(names, { networkToast: false }), asked);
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
      update({ [name]: { ...knownOf(name), written: mine } });
      try {
        await deviceCalls.write(name, value);
        // Where something else was reported meanwhile, only the device knows which came last.
        if (!isNewer(name, begun)) store({ [name]: value });
        else if (meaningOf(knownOf(name).value) !== meaningOf(value)) await check([name]);
      } catch (reason) {
        if (!wasLost(reason)) throw reason;
        // The device may have taken it, and only its answer was lost.
        await check([name]);
        if (meaningOf(knownOf(name).value) !== meaningOf(value)) throw reason;
      } finally {
        if (knownOf(name).written === mine) update({ [name]: { ...knownOf(name), written: undefined } });
      }
    }

    /** Calls a service, whose outputs are then known as "service.output". */
    async function call({ identifier, defParams }: ServiceCall) {
      const asked = ++turn;
      try {
        const told = await ask(outputsOf(identifier), deviceCalls.call(identifier, defParams));
        store(keyed(identifier, told), asked);
      } catch (reason) {
        const outputs = outputsOf(identifier).filter(isTold);
        store(Object.fromEntries(outputs.map((name) => [name, unread])), asked);
        throw reason;
      }
    }

    /** What the pages follow, as far as the product has it. */
    const services = () =>
      [...followed].flat().filter(({ identifier }) => entryOf(thingModel().services, identifier));

    /** Calls services for what they tell. */
    function load(services: ServiceCall[] = []) {
      for (const service of services) call(service).catch(() => undefined);
    }

    return {
      store,

      /** Reads again all that the device has told, or has yet to tell. */
      checkAll() {
        check([...new Set([...Object.keys(getState()), ...questions.keys()])].filter(isKnown));
        load(services());
      },

      lookAt,

      /** Asks again for what was asked for in vain so far. It fails where no answer comes in time. */
      async learn(names: string[]) {
        const missing = names.filter(
          (name) => !answered.has(name) && [undefined, unread].includes(knownOf(name).value as string),
        );
        // Nobody knows how a device does that is away.
        if (missing.length === 0 || !isOnlineNow()) return;
        const tells = ({ identifier }: ServiceCall) => missing.some((name) => serviceOf(name) === identifier);
        const asked = missing.filter((name) => questions.has(name));
        await withTimeLimit(patience, Promise.all([lookAt(asked), ...services().filter(tells).map(call)]));
      },

      /** Writes what a person has chosen, and tells them why where it was not taken. Gives whether it was. */
      choose({ name, value }: { name: string; value: unknown }) {
        rounds.clear();
        return write(name, value).then(
          () => true,
          (reason: unknown) => {
            tellFailure(reason);
            return false;
          },
        );
      },

      /** Asks for what the first page will want, while it is being drawn. */
      readAhead(names: string[]) {
        ahead = [...new Set(names)].filter(isKnown);
        return check(ahead);
      },

      /** What is wanted in one turn leaves as one request. What could not be read is known as `unread`. */
      read(names: string[]) {
        if (wanted.length === 0) Promise.resolve().then(readWanted);
        wanted.push(...names);
      },

      call,

      load,

      /** The same, and again whenever that may be old. Gives what ends it. */
      follow(services: ServiceCall[]) {
        followed.add(services);
        load(services);
        return () => {
          followed.delete(services);
        };
      },
    };
  },
});

export const valuesStore = storeOf({ values });

const { dispatch } = valuesStore;

/** Whether only the device can tell it. Its name, model and the like are known to the cloud, too. */
const isTold = (name: string) =>
  isKnown(name) ||
  (serviceOf(name) !== 'DeviceInfo' && Boolean(entryOf(thingModel().services, serviceOf(name))));

/** Follows what is known under a key, without asking the device. Nobody knows how a device does that is away. */
export function useKnown(name = '') {
  const isOnline = useOnline();
  const known = valuesStore.useStore(({ values }) => own(values, name)) ?? nothing;
  const { value: told, written } = isOnline || !isTold(name) ? known : lost;
  const value = told === unread ? undefined : told;
  return {
    /** Missing until it is known, and where it could not be read. */
    value,
    /** What somebody has just chosen, until the device has answered. */
    chosen: written ? written.value : value,
    isUnread: told === unread,
    /** On its way from the device or to it. */
    isWaiting: told === undefined || written !== undefined,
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
    /** With all else: what one call could not read is rarely missing alone. */
    readAgain: () => dispatch.values.checkAll(),
    /** Writes what somebody has chosen. It shows once the device has taken it. Gives whether it has. */
    write: (value: unknown) => dispatch.values.choose({ name, value }),
  };
}

/** The same for a property that no template names, by its identifier or ref: read when it is first shown. */
export function useValue(nameOrRef = '') {
  const name = nameOf(thingModel().properties, nameOrRef);
  useEffect(() => {
    if (name) dispatch.values.read([name]);
  }, [name]);
  return useAbility({ value: name });
}
