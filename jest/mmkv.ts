// Stores with the same name share their values, as on a phone.
const stores = new Map<string, Map<string, string>>()
/**
 * Kept apart from the values, so an observer added through one instance also hears of changes made
 * through another one with the same id.
 */
const listeners = new Map<string, Set<(key: string) => void>>()

/**
 * Calls `make` only for an id that the table lacks, so later callers get the same object.
 */
function shared<T>(table: Map<string, T>, id: string, make: () => T): T {
  if (!table.has(id)) table.set(id, make())
  return table.get(id)!
}

export function createMMKV({ id }: { id: string }) {
  const values = shared(stores, id, () => new Map())
  const observers = shared(listeners, id, () => new Set())
  const tell = (key: string) => {
    // Goes through a copy, so observers added or removed during the calls don't affect this round.
    for (const observer of [...observers]) observer(key)
  }
  return {
    id,
    getString: (key: string) => values.get(key),
    getAllKeys: () => [...values.keys()],
    set(key: string, value: string) {
      values.set(key, value)
      tell(key)
    },
    remove(key: string) {
      const isThere = values.delete(key)
      if (isThere) tell(key)
      return isThere
    },
    addOnValueChangedListener(observer: (key: string) => void) {
      observers.add(observer)
      return { remove: () => observers.delete(observer) }
    }
  }
}

/** Clears every store, as in a new installation. */
export function clearStores() {
  // Empties the maps but keeps them, because existing instances still hold them. Observers aren't
  // told.
  for (const values of stores.values()) values.clear()
}
