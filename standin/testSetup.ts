import 'react-native-gesture-handler/jestSetup';
import { NativeModules } from 'react-native';

// What native halves of libraries tell on a phone before anything is drawn.
NativeModules.RNCSafeAreaContext = {
  getConstants: () => ({
    initialWindowMetrics: {
      frame: { x: 0, y: 0, width: 390, height: 844 },
      insets: { top: 47, right: 0, bottom: 34, left: 0 },
    },
  }),
};

// Its library looks for it once, when a test file begins; each world then fills it.
NativeModules.RNAsyncStorage = {};

// The navigation library still reads this; React Native says so once in every test file.
const { warn } = console;
console.warn = () => undefined;
void require('react-native').InteractionManager;
console.warn = warn;
