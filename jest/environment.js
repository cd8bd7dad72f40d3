// A worker removes its message listener when it is told to end. Kill it then, because a normal exit takes longer to
// free its memory than Jest waits before it reports leaking tests.
const isWorker = require.main?.path.includes('jest-worker')
if (isWorker) process.on('removeListener', event => event === 'message' && process.kill(process.pid, 'SIGKILL'))

const Environment = require('@react-native/jest-preset/jest/react-native-env')
const { ahead, setClock } = require('../scripts/setClock')

// Fake timers start at the time of this process, so shift its clock, too.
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

  // Clears the timers that tests have left running.
  async teardown() {
    for (const timer of this.timers) clearTimeout(timer)
    await super.teardown()
  }
}
