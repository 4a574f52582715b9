import 'react-native-gesture-handler/jestSetup';
import { NativeModules, Platform } from 'react-native';

// Animations end where they begin: a test waits for what is shown, not for how it comes.
Object.defineProperty(Platform, 'isDisableAnimations', { value: true });

// React takes its breaks by the clock of the test, not by how busy the machine is.
performance.now = () => Date.now();

// What native halves of libraries tell on a phone before anything is drawn.
NativeModules.RNCSafeAreaContext = {
  getConstants: () => ({
    initialWindowMetrics: {
      frame: { x: 0, y: 0, width: 390, height: 844 },
      insets: { top: 47, right: 0, bottom: 34, left: 0 },
    },
  }),
};

// Their libraries look for them once, when a test file begins; each world then fills them.
NativeModules.RNAsyncStorage = {};
NativeModules.RNKeychainManager = {};
NativeModules.RNCGeolocation = {};
NativeModules.RNMapsAirModule = {};

jest.mock('react-native-webview', () => require('./webView'));

// The navigation library still reads this; React Native says so once in every test file.
const { warn } = console;
console.warn = () => undefined;
void require('react-native').InteractionManager;
console.warn = warn;

// The world outside answers when it likes, and screens change with it; tests wait for what they expect to see. A start
// that fails is shown as well as logged.
const expected = /not wrapped in act|inside an `act` scope|^The module could not start/;
const { error } = console;
console.error = (...message) => {
  if (!expected.test(String(message[0]))) error(...message);
};
