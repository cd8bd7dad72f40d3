// A worker that is told to end hears no more messages. It leaves its memory, and what tests have left waiting, to the
// system: Jest would not wait for either, and report leaking tests.
const isWorker = require.main?.path.includes('jest-worker')
if (isWorker) process.on('removeListener', event => event === 'message' && process.exit())

const Environment = require('@react-native/jest-preset/jest/react-native-env')
const { ahead, setClock } = require('../scripts/setClock')

// Fake timers begin at the time of the process.
if (ahead) setClock(globalThis, ahead)

module.exports = class extends Environment {
  constructor(...settings) {
    super(...settings)
    if (ahead) setClock(this.global, ahead)
  }
}
