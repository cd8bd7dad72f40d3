// A worker that ends frees its memory piece by piece. That takes longer than Jest waits before it reports
// leaking tests, so workers leave it to the system. The main process must first learn how the tests went.
const isWorker = require.main?.path.includes('jest-worker')
if (isWorker) process.once('exit', code => process.exit(code))

const Environment = require('@react-native/jest-preset/jest/react-native-env')
const { setClock } = require('../scripts/setClock')

const { NOW } = process.env
// Fake timers begin at the time of the process.
if (NOW) setClock(globalThis, NOW)

module.exports = class extends Environment {
  constructor(...settings) {
    super(...settings)
    if (NOW) setClock(this.global, new Date().toISOString())
  }
}
