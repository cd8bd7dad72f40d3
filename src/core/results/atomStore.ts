import { atom, type createStore } from 'jotai'

export type AtomStore = ReturnType<typeof createStore>

let asking: AtomStore

/** The store in which it is read. An atom needs it to answer later, and to read without depending on what it reads. */
export const atomStoreAtom = atom(() => asking)
// The library has no public way to it. It calls this just before the first reading in each store.
atomStoreAtom.INTERNAL_onInit = store => {
  asking = store
}
