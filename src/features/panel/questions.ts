import type { DevicePostOptions } from '../../core/cloud/devicePost';
import { withTimeLimit } from '../../core/shell/withTimeLimit';
import { deviceCalls } from './deviceCalls';
import { isOnlineNow } from './panel';
import { unread } from './rules';
import { own, type ServiceCall } from './template';
import type { Named } from './thingModel';
import { hasProperty, hasService, onlyDeviceTells, outputsOf, serviceIn } from './valueNames';

/** What is shown of the device, or concerns its rules. */
export interface Wanted {
  properties?: string[];
  services?: ServiceCall[];
}

interface Values {
  getState(): Record<string, { value?: unknown }>;
  /** Takes in what a question is answered. It fails where the question does. */
  takeAnswer(answer: Promise<Named>): Promise<void>;
}

/** How long a press waits for what it depends on, in ms. */
const patience = 5000;

/** What the device is asked for its values, with a word for each occasion. */
export function createQuestions({ getState, takeAnswer }: Values) {
  /** Of each, the last question had an answer, if only silence: older firmware doesn't tell all that its product has. */
  const answered = new Set<string>();

  async function noted(names: string[], answer: Promise<Named>) {
    for (const name of names) answered.delete(name);
    const told = await answer;
    for (const name of names) answered.add(name);
    return told;
  }

  /** What the thing model lacks so far may not be asked for. */
  const ask = (names: string[], options?: DevicePostOptions) =>
    noted(names.filter(hasProperty), deviceCalls.read(names, options));

  /** The last reading of each property. */
  const readings = new Map<string, object>();

  /**
   * What has no answer is known no longer, unless it is being read again: a device that was away may stay silent until
   * long after it has answered another question.
   */
  async function readingOf(names: string[]) {
    const mine = {};
    for (const name of names) readings.set(name, mine);
    const told: Named = await ask(names).catch(() => ({}));
    const isSettled = (name: string) => own(told, name) !== undefined || readings.get(name) === mine;
    return Object.fromEntries(names.filter(isSettled).map((name) => [name, own(told, name) ?? unread]));
  }

  const readNow = (names: string[]) => takeAnswer(readingOf(names));

  /** Nothing waits for what the product may turn out not to have. */
  function readAll(names: string[]) {
    readNow(names.filter(hasProperty));
    readNow(names.filter((name) => !hasProperty(name)));
  }

  function isMissing(name: string) {
    const { value } = own(getState(), name) ?? {};
    return value === undefined || value === unread;
  }

  let wanted: string[] = [];
  /** What the first page will want, which has been asked for already. */
  let ahead: string[] = [];

  function readWanted() {
    const names = [...new Set(wanted)].filter((name) => !ahead.includes(name));
    wanted = [];
    ahead = [];
    readAll(names);
  }

  async function outputOf({ identifier, defParams }: ServiceCall) {
    const told = await noted(outputsOf(identifier), deviceCalls.call(identifier, defParams));
    return Object.fromEntries(Object.entries(told).map(([name, value]) => [`${identifier}.${name}`, value]));
  }

  /** Where it fails, its outputs are known no longer. */
  async function call(service: ServiceCall) {
    const output = outputOf(service);
    const lost = () => outputsOf(service.identifier).filter(onlyDeviceTells);
    await takeAnswer(output.catch(() => Object.fromEntries(lost().map((name) => [name, unread]))));
    await output;
  }

  function read({ properties = [], services = [] }: Wanted) {
    if (wanted.length === 0 && properties.length > 0) Promise.resolve().then(readWanted);
    wanted.push(...properties);
    for (const service of services) call(service).catch(() => undefined);
  }

  const lookAt = (names: string[]) => takeAnswer(ask(names, { networkToast: false }));

  /** The services that open pages show, and what any product may tell of itself. */
  const followed = new Set<ServiceCall[]>([[{ identifier: 'DeviceInfo' }]]);

  return {
    /** For what is shown: nobody waits. All of one turn leaves as one request; what has no answer is then `unread`. */
    read,

    /** For a page: the same, and its services again whenever they may tell something else. Gives what ends that. */
    follow(page: Wanted) {
      const { services = [] } = page;
      followed.add(services);
      read(page);
      return () => {
        followed.delete(services);
      };
    },

    /** For the first page, while it is being drawn. */
    readAhead({ properties }: Wanted) {
      ahead = [...new Set(properties)].filter(hasProperty);
      return readNow(ahead);
    },

    /**
     * Where anything may have changed unheard: all that the device has told, or has yet to tell. What the thing model lacks
     * may be missing only because that was not answered.
     */
    readAgain() {
      const told = Object.keys(getState()).filter(hasProperty);
      const asked = [...readings.keys()].filter((name) => hasProperty(name) || isMissing(name));
      readAll([...new Set([...told, ...asked])]);
      read({ services: [...followed].flat() });
    },

    /** For a write whose outcome is in doubt. Ends with the answer. */
    readNow,

    /** For who waits for an answer. It fails where there is none, and then changes nothing. */
    lookAt,

    /** For a press: what it depends on, as far as that was asked for in vain. It fails where no answer comes in time. */
    async findOut(names: string[]) {
      const missing = names.filter((name) => !answered.has(name) && isMissing(name));
      // Nobody knows how a device does that is away.
      if (missing.length === 0 || !isOnlineNow()) return;
      const properties = missing.filter((name) => readings.has(name));
      const tells = ({ identifier }: ServiceCall) =>
        hasService(identifier) && missing.some((name) => serviceIn(name) === identifier);
      const services = [...followed].flat().filter(tells);
      await withTimeLimit(patience, Promise.all([lookAt(properties), ...services.map(call)]));
    },

    /** For what a service does. What it puts out is known as "service.output". */
    call,
  };
}
