import './watchReact'
import '../entry'
import { elementOf, observeRenders } from './commits'

const pause = (time: number) => new Promise(resolve => setTimeout(resolve, time))

/** How long nothing may render before the page counts as idle, in ms. Leaves time for responses. */
const idleTime = 1500

/** Waits until the page is idle. */
async function waitUntilIdle() {
  let last = performance.now()
  const stop = observeRenders(() => {
    last = performance.now()
  })
  while (performance.now() - last < idleTime) await pause(100)
  stop()
}

// The app itself, with functions that count the components rendered after a press: all of them, and those inside
// elements that were there before.
Object.assign(window, {
  waitUntilIdle,
  startCount(selector: string) {
    const places = [...document.querySelectorAll(selector)]
    if (places.length === 0) throw new Error(`No element matches ${selector}`)
    const rendered = { all: 0, inside: 0 }
    const stop = observeRenders((_type, _props, fiber) => {
      rendered.all += 1
      const element = elementOf(fiber)
      if (element && places.some(place => place.contains(element))) rendered.inside += 1
    })
    Object.assign(window, {
      async endCount() {
        await waitUntilIdle()
        stop()
        return rendered
      }
    })
  }
})
