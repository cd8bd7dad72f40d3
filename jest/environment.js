// A worker that is told to end hears no more messages. It leaves its memory to the system: to exit by itself takes it
// longer than Jest waits before it reports leaking tests.
const isWorker = require.main?.path.includes('jest-worker')
if (isWorker) process.on('removeListener', event => event === 'message' && process.kill(process.pid, 'SIGKILL'))

const Environment = require('@react-native/jest-preset/jest/react-native-env')
const { ahead, setClock } = require('../scripts/setClock')

// Fake timers begin at the time of the process.
if (ahead) setClock(globalThis, ahead)

module.exports = class extends Environment {
  timers = new Set()

  constructor(...settings) {
    super(...settings)
    if (ahead) setClock(this.global, ahead)

    const { setTimeout } = this.global
    this.global.setTimeout = (...wait) => {
      const timer = setTimeout(...wait)
      this.timers.add(timer)
      return timer
    }
  }

  // What a test has left waiting ends with its file.
  async teardown() {
    for (const timer of this.timers) clearTimeout(timer)
    await super.teardown()
  }
}
