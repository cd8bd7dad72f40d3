import type { Engine, Globals } from '../Engine'

/** A fake native module. Calling a missing member is an error: the app is wrong, or the member is missing here. */
export function fakeModule(engine: Engine, name: string, members: Globals = {}): Globals {
  const known: Globals = { addListener: () => ({ remove() {} }), removeListeners() {}, ...members }
  return new Proxy(known, {
    get(_, key) {
      if (typeof key === 'symbol' || key in known || key === 'then' || key === 'toJSON') return known[key as string]
      known[key] = function missing() {
        engine.reportError(`The app calls the native function ${name}.${key}, which phone/native lacks`)
      }
      return known[key]
    }
  })
}

/** Members without visible effects. They can be called, but do nothing. */
export const noOps = (...names: string[]): Globals => Object.fromEntries(names.map(name => [name, () => undefined]))
