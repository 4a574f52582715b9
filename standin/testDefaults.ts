import { configure } from '@testing-library/react-native';

// The first screen of a test file waits for half of React Native to be read. What should not come is not waited for.
configure({ asyncUtilTimeout: 10_000 });

// A test has a clock of its own, and so plays the same on a busy machine as on a fast one.
beforeEach(() => {
  jest.useFakeTimers();
});
