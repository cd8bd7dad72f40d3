import type { Engine, Globals } from '../Engine'

/** Stands for a native module. To call what it lacks is a fault: either the app's, or this folder has to learn it. */
export function standIn(engine: Engine, name: string, members: Globals = {}): Globals {
  const known: Globals = { addListener: () => ({ remove() {} }), removeListeners() {}, ...members }
  return new Proxy(known, {
    get(_, key) {
      if (typeof key === 'symbol' || key in known || key === 'then' || key === 'toJSON') return known[key as string]
      known[key] = function missing() {
        engine.fault(`The app calls ${name}.${key} of the phone, and phone/native has nothing for it`)
      }
      return known[key]
    }
  })
}

/** Members that do what nobody sees on a screen of text: they may be called, and need not be named. */
export const unseen = (...names: string[]): Globals => Object.fromEntries(names.map(name => [name, () => undefined]))
