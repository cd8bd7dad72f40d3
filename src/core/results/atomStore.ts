import { atom, type createStore } from 'jotai'

export type AtomStore = ReturnType<typeof createStore>

let readingStore: AtomStore

/**
 * The store in which this atom is read. Atoms need it to set values later, and to read others without depending on
 * them.
 */
export const atomStoreAtom = atom(() => readingStore)
// jotai has no public way to get the store, but calls this just before the atom is first read in one.
atomStoreAtom.INTERNAL_onInit = store => {
  readingStore = store
}
