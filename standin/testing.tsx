import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import {
  AppState,
  BackHandler,
  DeviceEventEmitter,
  Linking,
  NativeModules,
  Platform,
  Share,
} from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { defineModule } from '../src/core/shell/module';
import { type ModuleRecord, record } from '../src/core/shell/record';
import { buildFor } from './phoneSettings';
import { placeModules } from './places';
import { keychainModule, storageModule } from './storage';
import { type Container, World } from './world';

export type Standin = ReturnType<typeof createStandin>;

const pressed = new Map<string, number>();

/** Android's host lays a view over a module until that says that it stands. */
let isCovered = false;

/**
 * Presses what bears this text, or this label where a picture stands in its place, once it takes presses. A button takes
 * no notice of a second press that follows at once, so that one takes its time, as people do.
 */
export async function press(text: string | RegExp) {
  const find = () => {
    if (isCovered) throw new Error('The module has not asked to be uncovered');
    const found = screen.queryByText(text) ?? screen.getByLabelText(text);
    if (!takesPresses(found)) throw new Error(`"${text}" takes no presses`);
    return found;
  };
  await waitFor(find);
  const since = Date.now() - (pressed.get(String(text)) ?? 0);
  const { pressWait = 800 } = record().look;
  if (since < pressWait) await wait(pressWait - since);
  fireEvent.press(await waitFor(find));
  pressed.set(String(text), Date.now());
}

/** What is still being read may have its row, but not what a press on that does; a page that is held takes none at all. */
function takesPresses(element: ReactTestInstance) {
  let taker: ReactTestInstance | undefined;
  for (let at: ReactTestInstance | null = element; at; at = at.parent) {
    if (at.props.pointerEvents === 'none') return false;
    if (typeof at.props.onPress === 'function') taker ??= at;
  }
  return taker !== undefined && !taker.props.disabled;
}

/** Something to press, a text for the field that asks for it, or whatever else a user does. */
export type Step = string | [field: string, text: string] | (() => unknown);

/** Goes on step by step. */
export async function take(steps: readonly Step[]) {
  for (const step of steps) {
    if (typeof step === 'string') await press(step);
    else if (typeof step === 'function') await step();
    else fireEvent.changeText(await screen.findByPlaceholderText(step[0]), step[1]);
  }
}

/** Draws a finger over what bears this text, so many points to the right; to the left where that is negative. */
export async function swipe(text: string, way: number) {
  let taker = await screen.findByText(text);
  while (!taker.props.onMoveShouldSetResponder) taker = taker.parent!;
  const tell = (step: string, moves: number) => {
    const [previousPageX, currentPageX] = [moves - 1, moves].map((count) => (count * way) / 2);
    const at = { previousPageX, currentPageX, previousPageY: 0, currentPageY: 0 };
    const touches = [{ ...at, touchActive: true, currentTimeStamp: moves * 100 }];
    const history = { touchBank: touches, numberActiveTouches: 1, indexOfSingleActiveTouch: 0 };
    return taker.props[step]({
      nativeEvent: { touches },
      touchHistory: { ...history, mostRecentTimeStamp: moves * 100 },
    });
  };
  await act(async () => {
    tell('onStartShouldSetResponderCapture', 0);
    tell('onMoveShouldSetResponderCapture', 1);
    if (!tell('onMoveShouldSetResponder', 1)) return;
    tell('onResponderGrant', 1);
    tell('onResponderMove', 2);
    tell('onResponderRelease', 2);
  });
}

/** Does with an element what that offers to a screen reader: `increment` turns it up by a step, others say what they do. */
export const takeAction = (element: ReactTestInstance, actionName: string) =>
  fireEvent(element, 'accessibilityAction', { nativeEvent: { actionName } });

/** Presses the phone's back key; false where nobody takes notice. */
export function pressBack() {
  let taken = false;
  act(() => {
    taken = [...backListeners].reverse().some((listener) => listener({} as never));
  });
  return taken;
}

/** Lets time pass, by the clock of the test. */
export const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Jest would print an element with all of React behind it, for seconds, each time that a wait finds it still there. */
function inShort(this: ReactTestInstance) {
  return `${this.type} ${this.children.filter((child) => typeof child === 'string').join('')}`;
}

/** What the devices of a test were still about to do would reach the next one, and so would its presses. */
let stopDevices: (() => void)[] = [];
afterEach(() => {
  for (const stop of stopDevices) stop();
  stopDevices = [];
  pressed.clear();
  isCovered = false;
});

/** The stand-in world for tests: the same as in the browser, with one container at a time, drawn by the test library. */
export function createStandin() {
  let shown: ReturnType<typeof render> | undefined;

  const world = new World({
    open(container) {
      // The host app has asked the cloud by then. Of what changes later it hears only from the modules.
      void world.host.memory;
      shown?.unmount();
      isCovered = world.phone.system === 'android';
      const Root = load(world, container)[container.entry]();
      shown = render(<Root {...container.launch} />);
      Object.getPrototypeOf(shown.UNSAFE_root).toJSON = inShort;
    },
    close() {
      shown?.unmount();
    },
    uncover() {
      isCovered = false;
    },
  });

  stopDevices.push(world.devices.reset);
  let copied = '';
  NativeModules.Clipboard = {
    setString(text: string) {
      copied = text;
    },
  };

  return Object.assign(world, {
    /** Makes a module that draws nothing, for what works without a screen. */
    load(module: string) {
      const container = { id: 'container-0', module, entry: '', launch: {}, hearState: () => undefined };
      load(world, container);
      world.screens.push(container);
    },

    /** Opens an entry and gives the screen that a user would see. */
    async render(entry: string, params?: Record<string, unknown>) {
      await world.open(entry, params);
      return shown!;
    },

    /** The user looks at another page of the phone, and comes back. */
    comeBack() {
      act(() => {
        world.show({ title: 'Elsewhere' });
        world.close(world.pages.at(-1)!.id);
      });
    },

    /**
     * The user looks at another app, and comes back. For as long as that takes, in ms, the phone may sleep: nothing runs,
     * and each timer that was due meanwhile goes off once.
     */
    switchApps(asleep = 0) {
      const hear = (state: 'active' | 'background') => {
        AppState.currentState = state;
        for (const listener of [...appListeners]) listener(state);
      };
      act(() => {
        hear('background');
        if (asleep) (setTimeout as unknown as { clock: { jump: (ms: number) => void } }).clock.jump(asleep);
        hear('active');
      });
    },

    /** From now on no module hears what becomes of a device. */
    loseNotices() {
      world.notify = () => undefined;
    },

    /** What the user would paste now. */
    copied: () => copied,

    /** What the host was handed at a link, by the end of its address. */
    told: (link: string) =>
      world.log.flatMap((entry) =>
        entry.kind === 'bridge' && entry.link.endsWith(link) ? [entry.query] : [],
      ),

    /** What the cloud was asked with at a path, by the end of its name. */
    asked: (path: string) =>
      world.log.flatMap((entry) =>
        entry.kind === 'cloud' && entry.path.endsWith(path)
          ? [(entry.request as { data: unknown }).data]
          : [],
      ),
  });
}

let appListeners: ((state: string) => void)[] = [];
let backListeners: Parameters<typeof BackHandler.addEventListener>[1][] = [];

function load(world: World, container: Container) {
  install(world, container);
  const [record] = Object.values(require(`../src/modules/${container.module}/record`)) as ModuleRecord[];
  return defineModule(buildFor(world.phone, record));
}

function install(world: World, container: Container) {
  Object.defineProperty(Platform, 'OS', { value: world.phone.system, configurable: true });
  Object.assign(NativeModules, world.nativeModules(container));
  Object.assign(NativeModules.RNAsyncStorage, storageModule(world.storage));
  Object.assign(NativeModules.RNKeychainManager, keychainModule(world.storage));
  for (const [name, module] of Object.entries(placeModules(world)))
    Object.assign(NativeModules[name], module);
  globalThis.fetch = (url, init = {}) => world.fetch(String(url), init, container);
  Linking.canOpenURL = async (link) => world.phone.wallet || !link.startsWith('momo:');
  Linking.openURL = async (link) => world.visit(link, container);
  Share.share = async ({ message = '' }) => {
    await world.send(message);
    return { action: 'sharedAction' };
  };
  appListeners = [];
  AppState.addEventListener = (_, listener) => {
    appListeners.push(listener as (state: string) => void);
    return { remove: () => appListeners.splice(appListeners.indexOf(listener as never), 1) };
  };
  backListeners = [];
  BackHandler.addEventListener = (_, listener) => {
    backListeners.push(listener);
    return { remove: () => backListeners.splice(backListeners.indexOf(listener), 1) };
  };
  container.emit = (event, payload) => DeviceEventEmitter.emit(event, payload);
}
