/** `npm run walk -- --failures`: thousands of walks through every module, which nobody wants to wait for in a test. */
module.exports = { ...require('./jest.config.cjs'), testMatch: ['**/standin/failures/*.walk.ts'] };
