// To give its memory back takes a worker longer than Jest waits for it, which then calls that a leak.
if (process.send) process.on('exit', () => process.kill(process.pid, 'SIGKILL'));

module.exports = require(require('@react-native/jest-preset/jest-preset').testEnvironment);
