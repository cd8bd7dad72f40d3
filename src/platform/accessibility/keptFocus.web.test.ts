const listeners: Record<string, (event: object) => void> = {}
const body = {}
const heading = {
  textContent: 'Lead',
  style: {},
  closest: () => null,
  getClientRects: () => [{}],
  hasAttribute: () => false,
  matches: () => false,
  focus: () => Object.assign(document, { activeElement: heading })
}
Object.assign(globalThis, {
  document: {
    title: 'App',
    body,
    activeElement: body,
    querySelectorAll: () => [heading],
    addEventListener: (name: string, listener: () => void) => {
      listeners[name] = listener
    },
    removeEventListener() {}
  },
  navigator: { userActivation: { hasBeenActive: true } }
})
const { manageScreenFocus }: typeof import('./keptFocus.web') = require('./keptFocus.web')

test.each([
  ['pressed just before a screen opens: the focus goes to its heading', true],
  ['pressed on a new screen: the focus may leave the page', false]
])('the Tab key is %s', (_, isBefore) => {
  jest.useFakeTimers()
  Object.assign(document, { activeElement: body })
  const focus = manageScreenFocus(() => ({ key: 'lead' }))
  if (!isBefore) focus.handleScreenChange()
  listeners.keydown!({ key: 'Tab' })
  // In a busy browser, the next key press, which opens the screen, comes before any timer.
  if (isBefore) focus.handleScreenChange()
  jest.advanceTimersByTime(1000)
  expect(document.activeElement).toBe(isBefore ? heading : body)
  focus.stop()
  expect(jest.getTimerCount()).toBe(0)
})
