import { useEffect } from 'react';
import { wasLost } from '../../core/screen/failures';
import { model, storeOf } from '../../core/shell/store';
import { tellFailure } from '../../device/failures';
import { changesStore } from './changes';
import { deviceCalls, isKnown } from './deviceCalls';
import { panelStore, useOnline } from './panel';
import { reactionsTo, unread } from './rules';
import { type Ability, meaningOf, own, type ServiceCall } from './template';
import { entryOf, type Named, nameOf, refOf } from './thingModel';

interface Known {
  /** Missing until something has told it. */
  value?: unknown;
  /** What is being written; until the device has taken it, the former value counts. */
  written?: { value: unknown };
}

/** What the device was asked for, and when. */
interface Question {
  names: string[];
  turn: number;
  answer: Promise<Named>;
}

const mostRounds = 3;
/** How long a device may take to report what it was told, in ms. */
const slowestReport = 10_000;

/** Of an output, as "DeviceInfo" of "DeviceInfo.shareUser". */
const serviceOf = (name: string) => name.split('.')[0];

const unreadAll = (names: string[]): Named => Object.fromEntries(names.map((name) => [name, unread]));

const keyed = (service: string, outputs: Named): Named =>
  Object.fromEntries(Object.entries(outputs).map(([name, value]) => [`${service}.${name}`, value]));

/** What is known of the device, by property, by service and output ("DeviceInfo.shareUser"), or by any other key. */
const values = model({
  state: {} as Record<string, Known>,
  effects: ({ getState, update }) => {
    const knownOf = (name: string): Known => own(getState(), name) ?? {};
    /** What the panel's pages call to know of the device, and what any product may tell of itself. */
    const followed = new Set<ServiceCall[]>([[{ identifier: 'DeviceInfo' }]]);
    let wanted = new Set<string>();
    let ahead: Question | undefined;
    /** The last question about each property. */
    const newest = new Map<string, Question>();
    /** The last call of each service. */
    const calls = new Map<string, Promise<unknown>>();
    let turn = 0;
    /** When each was told, or else asked for: answers may cross on their way. */
    const turns = new Map<string, number>();
    /** How often rules have written each since a person or the device set them off, and when the last write was done. */
    const rounds = new Map<string, { times: number; at: number }>();

    /** The one way in: a value is there first, then the template's rules hear of it. An answer is as old as its question. */
    function store(news: Named, told = ++turn) {
      const entries = Object.entries(news).filter(([name]) => !isNewer(name, told));
      const ownChanges = entries.filter(isOwnChange);
      for (const [name, value] of entries) {
        turns.set(name, told);
        if (value === unread) forget(name);
      }
      // Some devices tell the same again and again.
      const changed = entries.filter(([name, value]) => knownOf(name).value !== value);
      if (changed.length > 0) {
        update(Object.fromEntries(changed.map(([name, value]) => [name, { ...knownOf(name), value }])));
      }
      const known = entries.filter(([, value]) => value !== undefined);
      changesStore.dispatch.changes.changeByRules(
        known.flatMap((entry) => applyRules(entry, ownChanges.includes(entry))),
      );
    }

    /** Whether a person or the device changes it, and not a rule: the device reports what it makes of that, too. */
    function isOwnChange([name, value]: [string, unknown]) {
      const { at = 0 } = rounds.get(name) ?? {};
      return meaningOf(value) !== meaningOf(knownOf(name).value) && Date.now() - at > slowestReport;
    }

    /** Takes back what the rules have made of a value that nobody knows any more, such as the picture of a lit lamp. */
    function forget(name: string) {
      const { value } = knownOf(name);
      if (value === undefined || value === unread) return;
      const { changes } = reactionsTo(name, value, panelStore.getState().panel.template.restriction);
      changesStore.dispatch.changes.takeBack(changes);
    }

    /** Writes what the rules want written, and gives what they change on the screen. */
    function applyRules([name, value]: [string, unknown], isOwnChange: boolean) {
      const { changes, writes } = reactionsTo(name, value, panelStore.getState().panel.template.restriction);
      if (isOwnChange && writes.length > 0) rounds.clear();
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

    function ask(names: string[]): Question {
      const question = { names, turn: ++turn, answer: deviceCalls.read(names).catch(() => ({})) };
      for (const name of names) newest.set(name, question);
      return question;
    }

    function readWanted() {
      const names = [...wanted];
      wanted = new Set();
      const early = names.filter((name) => ahead?.names.includes(name));
      const rest = names.filter((name) => !early.includes(name));
      if (ahead && early.length > 0) take(ahead, early);
      // Nothing waits for what the product may turn out not to have.
      for (const some of [rest.filter(isKnown), rest.filter((name) => !isKnown(name))]) {
        if (some.length > 0) take(ask(some), some);
      }
      ahead = undefined;
    }

    /** A device that is asked while it is away may stay silent until long after it has answered another question. */
    async function take(question: Question, names: string[]) {
      const told = await question.answer;
      const settled = names.filter((name) => own(told, name) !== undefined || newest.get(name) === question);
      store(Object.fromEntries(settled.map((name) => [name, own(told, name) ?? unread])), question.turn);
    }

    /** What the device holds once it has taken what is being written. */
    function heldAs(name: string) {
      const { value, written } = knownOf(name);
      return written ? written.value : value;
    }

    async function write(name: string, value: unknown, whenLost?: () => unknown) {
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
        if (!whenLost || !wasLost(reason)) throw reason;
        await whenLost();
        // The device may have taken it, and only its answer was lost.
        if (meaningOf(knownOf(name).value) !== meaningOf(value)) throw reason;
      } finally {
        if (knownOf(name).written === mine) update({ [name]: { ...knownOf(name), written: undefined } });
      }
    }

    /** Reads again what may have changed unseen. Without an answer it is known no longer. */
    const check = (names: string[]) => take(ask(names), names);

    /** Calls a service, whose outputs are then known as "service.output". */
    async function call({ identifier, defParams }: ServiceCall) {
      const asked = ++turn;
      const answer = deviceCalls.call(identifier, defParams);
      calls.set(
        identifier,
        answer.catch(() => undefined),
      );
      try {
        store(keyed(identifier, await answer), asked);
      } catch (reason) {
        const { services } = panelStore.getState().panel.thingModel;
        const outputs = entryOf(services, identifier)?.outputData ?? [];
        const news = keyed(identifier, unreadAll(outputs.map(({ identifier }) => identifier)));
        store(Object.fromEntries(Object.entries(news).filter(([name]) => isTold(name))), asked);
        throw reason;
      }
    }

    /** Calls services for what they tell. */
    function load(services: ServiceCall[] = []) {
      for (const service of services) call(service).catch(() => undefined);
    }

    return {
      store,

      /** Reads again all that the device has told, or has yet to tell. */
      checkAll() {
        // It may be as old as what is known.
        ahead = undefined;
        const { properties, services } = panelStore.getState().panel.thingModel;
        const names = new Set([...Object.keys(getState()), ...newest.keys()]);
        check([...names].filter((name) => refOf(properties, name)));
        load([...followed].flat().filter(({ identifier }) => entryOf(services, identifier)));
      },

      /** Reads what may have changed by now. It fails where there is no answer, and then changes nothing. */
      async lookAt(names: string[]) {
        const asked = ++turn;
        store(await deviceCalls.read(names, { networkToast: false }), asked);
      },

      /** For what a person has chosen: they want to know what has become of it, also when the answer was lost. */
      choose({ name, value }: { name: string; value: unknown }) {
        rounds.clear();
        return write(name, value, () => check([name]));
      },

      /** Answers that are on their way about what the device has never told yet. */
      firstAnswers: (names: string[]) =>
        names
          .filter((name) => knownOf(name).value === undefined)
          .flatMap((name) => newest.get(name)?.answer ?? calls.get(serviceOf(name)) ?? []),

      /** Asks for what the first page will want, while it is being drawn. */
      readAhead(names: string[]) {
        ahead = ask([...new Set(names)].filter(isKnown));
        return ahead.answer;
      },

      /** What is wanted in one turn leaves as one request. What could not be read is known as `unread`. */
      read(names: string[]) {
        if (wanted.size === 0 && names.length > 0) Promise.resolve().then(readWanted);
        for (const name of names) wanted.add(name);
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
function isTold(name: string) {
  const { properties, services } = panelStore.getState().panel.thingModel;
  const service = serviceOf(name);
  return refOf(properties, name) !== undefined || (service !== 'DeviceInfo' && entryOf(services, service));
}

/** Follows what is known under a key, without asking the device. Nobody knows how a device does that is away. */
export function useKnown(name = '') {
  const isThere = useOnline();
  const known = valuesStore.useStore(({ values }) => own(values, name)) ?? nothing;
  const { value, written } = isThere || !isTold(name) ? known : lost;
  return {
    /** Missing until it is known, and where it could not be read. */
    value: value === unread ? undefined : value,
    isUnread: value === unread,
    /** On its way from the device or to it. */
    isWaiting: value === undefined || written !== undefined,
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
    /** Writes what somebody has chosen. It shows once the device has taken it; a refusal is told. Gives whether it was. */
    write: (value: unknown) =>
      dispatch.values.choose({ name, value }).then(
        () => true,
        (reason: unknown) => {
          tellFailure(reason);
          return false;
        },
      ),
  };
}

/** The same for a property that no template names, by its identifier or ref: read when it is first shown. */
export function useValue(nameOrRef = '') {
  const name = nameOf(panelStore.getState().panel.thingModel.properties, nameOrRef);
  useEffect(() => {
    if (name) dispatch.values.read([name]);
  }, [name]);
  return useAbility({ value: name });
}
