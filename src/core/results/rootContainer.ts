import type { Container } from 'inversify'
import { atom, type createStore } from 'jotai'

type Store = ReturnType<typeof createStore>

const containerAtom = atom<Container | null>(null)

export const getRootContainerAtom = atom(get => get(containerAtom))

export const setRootContainerAtom = atom(null, (_get, set, container: Container | null) =>
  set(containerAtom, container)
)

/** Lets the atoms of the store resolve use cases from the container. */
export function setUpContainer(store: Store, container: Container): void {
  store.set(setRootContainerAtom, container)
}
