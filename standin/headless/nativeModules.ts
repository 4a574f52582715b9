import { placeModules } from '../places';
import { storageModule } from '../storage';
import type { World } from '../world';
import type { Later } from './furnish';

const screen = { width: 390, height: 844, scale: 3 };
/** In ms. */
const frame = 16;

/** Parts of React Native that every phone has, and from which the modules wait for no answer. */
const quiet = [
  'AccessibilityManager',
  'ActionSheetManager',
  'AlertManager',
  'Appearance',
  'Clipboard',
  'DeviceEventManager',
  'DialogManagerAndroid',
  'ImageLoader',
  'IntentAndroid',
  'KeyboardObserver',
  'LinkingManager',
  'PermissionsAndroid',
  'ShareModule',
  'StatusBarManager',
  'ToastAndroid',
  'Vibration',
];

/**
 * What React Native and its libraries find on a phone. A library's native half is here only if the host app carries
 * it: a module that asks for another one fails here as it would there.
 */
export function nativeModules(
  world: Pick<World, 'phone' | 'storage'>,
  later: Later,
): Record<string, unknown> {
  const { phone, storage } = world;
  const isAndroid = phone.system === 'android';
  const size = { ...screen, fontScale: phone.fontScale };
  const { width, height, scale } = screen;
  const pixels = { ...size, width: width * scale, height: height * scale };
  return {
    ...Object.fromEntries(quiet.map((name) => [name, obedient()])),
    AppState: obedient({ getConstants: () => ({ initialAppState: 'active' }) }),
    DeviceInfo: constants({
      Dimensions: { window: size, screen: size, windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
    }),
    [isAndroid ? 'NativeAnimatedModule' : 'NativeAnimatedTurboModule']: obedient({
      // Nothing moves, but every animation takes its time, and some never end.
      startAnimatingNode(_id: number, _node: number, { frames = [], iterations }: Animation, end: Ended) {
        if (iterations !== -1) later(end, frames.length * frame, { finished: true });
      },
    }),
    NativeDOMCxx: obedient({
      linkRootNode: () => ({}),
      measure: (_: unknown, tell: Measured) => tell(0, 0, screen.width, screen.height, 0, 0),
      measureInWindow: (_: unknown, tell: Measured) => tell(0, 0, screen.width, screen.height),
    }),
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (task: () => void) =>
        later(task, 0, { didTimeout: false, timeRemaining: () => 50 }),
      cancelIdleCallback: clearTimeout,
    },
    NativeReactNativeFeatureFlagsCxx: {},
    PlatformConstants: constants({
      reactNativeVersion: { major: 0, minor: 86, patch: 3 },
      ...(isAndroid ? { Version: 35 } : { osVersion: '18.0', interfaceIdiom: 'phone' }),
    }),
    SourceCode: constants({ scriptURL: 'file:///modules/' }),

    ...placeModules(world),
    RNAsyncStorage: storageModule(storage),
    RNCSafeAreaContext: constants({
      initialWindowMetrics: {
        frame: { x: 0, y: 0, ...screen },
        insets: { top: 47, right: 0, bottom: 34, left: 0 },
      },
    }),
    RNGestureHandlerModule: obedient(),
    RNSModule: obedient(),
  };
}

type Measured = (...box: number[]) => void;
type Animation = { frames?: unknown[]; iterations?: number };
type Ended = (result: { finished: boolean }) => void;

const constants = (values: object) => ({ getConstants: () => values });

/** Takes every other order as well; what it is asked, it never answers. */
const obedient = (known: object = {}) =>
  new Proxy(constants({}), {
    get: (none, name) =>
      Reflect.get(known, name) ?? Reflect.get(none, name) ?? (() => new Promise(() => undefined)),
  });
