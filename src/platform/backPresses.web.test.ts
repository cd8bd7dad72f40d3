type Listener = (event: { key: string }) => void

const listeners: Record<string, Listener> = {}
const entries: unknown[] = [null]
Object.assign(window, {
  location: { href: 'http://app/' },
  sessionStorage: { getItem: () => null },
  history: {
    get state() {
      return entries.at(-1)
    },
    pushState: (state: unknown) => entries.push(state)
  },
  addEventListener: (name: string, listener: Listener) => {
    listeners[name] = listener
  }
})
const { watchBackPresses }: typeof import('./backPresses.web') = require('./backPresses.web')

test('Escape calls the newest handler first, and stops at the one that returns true', () => {
  const called: string[] = []
  const watch = (name: string, keeps: boolean) =>
    watchBackPresses(() => {
      called.push(name)
      return keeps
    })
  const press = (key: string) => listeners.keyup!({ key })
  watch('screen', true)
  const leaveSheet = watch('sheet', true)
  watch('menu', false)

  press('Enter')
  press('Escape')
  expect(called).toEqual(['menu', 'sheet'])
  leaveSheet()
  press('Escape')
  expect(called.slice(2)).toEqual(['menu', 'screen'])
})

test('an open handler keeps the back button inside the page', () => expect(entries).toHaveLength(2))
