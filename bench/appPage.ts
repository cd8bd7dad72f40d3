import './watchReact'
import '../entry'
import { elementOf, followCommits } from './commits'

const pause = (time: number) => new Promise(resolve => setTimeout(resolve, time))

/** How long nothing may render before the page counts as idle, in ms. Leaves time for responses. */
const rest = 1500

/** Waits until the page is idle. */
async function settle() {
  let last = performance.now()
  const stop = followCommits(() => {
    last = performance.now()
  })
  while (performance.now() - last < rest) await pause(100)
  stop()
}

// The app itself, with functions that count the components rendered after a press: all of them, and those inside
// elements that were there before.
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
