import './watchReact'
import '../entry'
import { elementOf, followCommits } from './commits'

const pause = (time: number) => new Promise(resolve => setTimeout(resolve, time))

/** Long enough for answers to come. */
const rest = 1500

/** Waits until nothing has been drawn for a while. */
async function settle() {
  let last = performance.now()
  const stop = followCommits(() => {
    last = performance.now()
  })
  while (performance.now() - last < rest) await pause(100)
  stop()
}

// The app itself. It counts the components that are drawn after a press: all of them, and those in what was there.
Object.assign(window, {
  settle,
  startCount(selector: string) {
    const places = [...document.querySelectorAll(selector)]
    if (places.length === 0) throw new Error(`Nothing is found by ${selector}`)
    const drawn = { all: 0, inside: 0 }
    const stop = followCommits((_type, _props, fiber) => {
      drawn.all += 1
      const element = elementOf(fiber)
      if (element && places.some(place => place.contains(element))) drawn.inside += 1
    })
    Object.assign(window, {
      async endCount() {
        await settle()
        stop()
        return drawn
      }
    })
  }
})
