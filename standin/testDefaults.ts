import { configure } from '@testing-library/react-native';

// A test has a clock of its own, and so plays the same on a busy machine as on a fast one.
beforeEach(() => {
  jest.useFakeTimers();
});

// By that clock patience costs nothing. What should not come is not waited for.
configure({ asyncUtilTimeout: 10_000 });
