const settings = process.env.BUILD_SETTINGS ?? 'settings/standin.json';

// Where the clocks change twice a year, as they do for many users.
process.env.TZ = 'Europe/Berlin';

module.exports = {
  preset: '@react-native/jest-preset',
  testEnvironment: '<rootDir>/standin/testEnvironment.cjs',
  roots: ['<rootDir>/src', '<rootDir>/standin', '<rootDir>/artwork'],
  setupFiles: ['<rootDir>/standin/testSetup.ts'],
  setupFilesAfterEnv: ['<rootDir>/standin/testDefaults.ts'],
  moduleNameMapper: { '^build-settings$': `<rootDir>/${settings}` },
  transformIgnorePatterns: [
    'node_modules/(?!(@react-native|react-native|@react-navigation|@noble|use-latest-callback)([/-]|$))',
  ],
  // Setting up React Native costs more than most tests; the first one in a file pays for it.
  testTimeout: 60_000,
  // A larger worker takes too long to end, see standin/testEnvironment.cjs.
  workerIdleMemoryLimit: '700MB',
};
