// A worker that ends frees its memory piece by piece. That takes longer than Jest waits before it reports
// leaking tests, so workers leave it to the system. The main process must first learn how the tests went.
const isWorker = require.main?.path.includes('jest-worker')
if (isWorker) process.once('exit', code => process.exit(code))

module.exports = require('@react-native/jest-preset/jest/react-native-env')
