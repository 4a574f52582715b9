import { screenHeight } from '../phoneSettings';
import { placeModules } from '../places';
import { keychainModule, storageModule } from '../storage';
import type { World } from '../world';
import type { Later } from './furnish';

/** In ms. */
const frame = 16;

/** What the phone's own bars and corners take of the screen. */
export const bars = { top: 47, right: 0, bottom: 34, left: 0 };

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
  const { width, fontScale } = phone;
  const inPixels = (height: number) => ({ width: 3 * width, height: 3 * height, scale: 3, fontScale });
  // Android takes its bars off, though the app is drawn beneath them too, unless it was told so (DeviceInfoModule.kt).
  const room = screenHeight - (isAndroid ? bars.top + bars.bottom : 0);
  return {
    ...Object.fromEntries(quiet.map((name) => [name, obedient()])),
    AppState: obedient({ getConstants: () => ({ initialAppState: 'active' }) }),
    DeviceInfo: constants({
      Dimensions: { windowPhysicalPixels: inPixels(room), screenPhysicalPixels: inPixels(screenHeight) },
    }),
    [isAndroid ? 'NativeAnimatedModule' : 'NativeAnimatedTurboModule']: obedient(animations(later)),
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
        frame: { x: 0, y: 0, width, height: screenHeight },
        insets: bars,
      },
    }),
    RNCWebViewModule: obedient(),
    RNGestureHandlerModule: obedient(),
    RNKeychainManager: keychainModule(storage),
    RNSModule: obedient(),
  };
}

type Animation = { frames?: unknown[]; toValue?: number; iterations?: number };
type Ended = (result: { finished: boolean; value?: number }) => void;

/** Of a move only its end is seen, after the time that it takes. Some never end. */
function animations(later: Later) {
  const running = new Set<number>();
  return {
    startAnimatingNode(id: number, _: number, { frames, toValue, iterations }: Animation, end: Ended) {
      if (iterations === -1) return;
      running.add(id);
      // React Native draws again with the value that it is told. A spring has no frames.
      const arrive = () => running.delete(id) && end({ finished: true, value: toValue });
      later(arrive, (frames?.length ?? 30) * frame);
    },
    stopAnimation: (id: number) => void running.delete(id),
  };
}

const constants = (values: object) => ({ getConstants: () => values });

/** Takes every other order as well; what it is asked, it never answers. */
const obedient = (known: object = {}) =>
  new Proxy(constants({}), {
    get: (none, name) =>
      Reflect.get(known, name) ?? Reflect.get(none, name) ?? (() => new Promise(() => undefined)),
  });
