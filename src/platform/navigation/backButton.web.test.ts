type Listener = (event: { state: unknown; stopImmediatePropagation: () => void }) => void

const listeners: Record<string, Listener> = {}
const left = jest.fn()
const entries: unknown[] = [null]
/** Index of the history entry that the tab shows. */
let current = 0
const added = jest.fn()
const location = { href: 'http://app/' }
Object.assign(window, {
  location,
  addEventListener: (name: string, listener: Listener) => {
    listeners[name] = listener
  },
  sessionStorage: { getItem: () => null, setItem: jest.fn() },
  history: {
    get state() {
      return entries[current]
    },
    pushState(state: unknown) {
      entries.splice(++current, entries.length, state)
      added()
    },
    forward: () => go(1),
    replaceState: (_state: unknown, _title: string, path: string) => {
      location.href = `http://app${path}`
    },
    back: left
  }
})
const { backButton }: typeof import('./backButton.web') = require('./backButton.web')
const { removeLinkFromAddress, watchBackPresses }: typeof import('./backPresses.web') = require('./backPresses.web')

/** Returns whether listeners for incoming links would be called. */
function go(steps: number) {
  current += steps
  const stopImmediatePropagation = jest.fn()
  listeners.popstate!({ state: entries[current], stopImmediatePropagation })
  return stopImmediatePropagation.mock.calls.length === 0
}
const press = () => go(-1)

test('the back button closes open views, then goes back screen by screen, and finally leaves the page', () => {
  const screens = ['home', 'profile', 'edit']
  backButton.setHandler(() => screens.length > 1 && !!screens.pop())
  backButton.hold()
  backButton.hold()
  expect(entries).toHaveLength(2)

  const closeSheet = watchBackPresses(() => true)
  expect(press()).toBe(false)
  expect(screens).toHaveLength(3)
  closeSheet()
  press()
  press()
  expect(screens).toEqual(['home'])
  expect(left).not.toHaveBeenCalled()
  press()
  expect(left).toHaveBeenCalledTimes(1)
  // Browsers leave a page that adds further entries without user interaction.
  expect(added).toHaveBeenCalledTimes(1)
})

test('treats another address in the page as a link, not as a back press', () => {
  const goBack = jest.fn()
  backButton.setHandler(goBack)
  backButton.hold()
  location.href = 'http://app/listing'
  expect(press()).toBe(true)
  expect(goBack).not.toHaveBeenCalled()
})

test('never goes back to the address of a link that was handled', () => {
  location.href = 'http://app/editlisting/7'
  press()
  removeLinkFromAddress()
  expect(location.href).toBe('http://app/')
  backButton.setHandler(() => true)
  // An older history entry.
  location.href = 'http://app/editlisting/7'
  expect(press()).toBe(false)
  expect(location.href).toBe('http://app/')
})
