import { atom, type createStore } from 'jotai'

export type AtomStore = ReturnType<typeof createStore>

let readingStore: AtomStore

/**
 * The store that reads this atom. Other atoms use it to set values later, and to read atoms without depending on them.
 */
export const atomStoreAtom = atom(() => readingStore)
// jotai has no public way to get the store, but calls this function just before a store first reads the atom.
atomStoreAtom.INTERNAL_onInit = store => {
  readingStore = store
}
