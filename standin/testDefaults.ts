import { configure } from '@testing-library/react-native';

// The first screen of a test file waits for half of React Native to be read. What should not come is not waited for.
configure({ asyncUtilTimeout: 10_000 });

// Whatever a test did to the clock ends with it, also when it failed.
beforeEach(() => {
  jest.useRealTimers();
});
