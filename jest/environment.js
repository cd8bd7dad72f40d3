// A worker that ends frees its memory piece by piece. That takes longer than Jest waits before it reports
// leaking tests, so workers leave it to the system. The main process must first learn how the tests went.
const isWorker = require.main?.path.includes('jest-worker')
if (isWorker) process.once('exit', code => process.exit(code))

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

  // What a test leaves waiting would hold up its worker at the end.
  async teardown() {
    for (const timer of this.timers) clearTimeout(timer)
    await super.teardown()
  }
}
