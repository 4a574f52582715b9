import { storageModule } from '../storage';
import type { World } from '../world';
import type { Later } from './runtime';

const screen = { width: 390, height: 844, scale: 3 };

/** What React Native and its libraries find on a phone, as far as the modules ask for it. */
export function nativeModules({ phone, storage }: World, later: Later): Record<string, unknown> {
  const isAndroid = phone.system === 'android';
  const size = { ...screen, fontScale: phone.fontScale };
  return {
    PlatformConstants: constants({
      reactNativeVersion: { major: 0, minor: 86, patch: 3 },
      ...(isAndroid ? { Version: 35 } : { osVersion: '18.0', interfaceIdiom: 'phone' }),
    }),
    DeviceInfo: constants({
      Dimensions: { window: size, screen: size, windowPhysicalPixels: size, screenPhysicalPixels: size },
    }),
    SourceCode: constants({ scriptURL: 'file:///modules/' }),
    NativeReactNativeFeatureFlagsCxx: {},
    NativeDOMCxx: obedient({
      linkRootNode: () => ({}),
      measure: (_: unknown, tell: Measured) => tell(0, 0, screen.width, screen.height, 0, 0),
      measureInWindow: (_: unknown, tell: Measured) => tell(0, 0, screen.width, screen.height),
    }),
    [isAndroid ? 'NativeAnimatedModule' : 'NativeAnimatedTurboModule']: obedient({
      // Every animation is over at once, except those that never end.
      startAnimatingNode(_id: number, _node: number, { iterations }: { iterations?: number }, end: Ended) {
        if (iterations !== -1) later(end, 0, { finished: true });
      },
    }),
    AccessibilityManager: obedient(),
    DeviceEventManager: obedient(),
    KeyboardObserver: obedient(),
    [isAndroid ? 'IntentAndroid' : 'LinkingManager']: obedient(),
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
type Ended = (result: { finished: boolean }) => void;

const constants = (values: object) => ({ getConstants: () => values });

/** Does everything else that it is told, with nothing to say about it. */
const obedient = (known: object = {}) =>
  new Proxy(known, { get: (_, name) => Reflect.get(known, name) ?? (() => undefined) });
