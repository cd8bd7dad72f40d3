import type { Container } from 'inversify'
import { atom } from 'jotai'
import type { Observable } from 'rxjs'
import type { AtomStore } from './atomStore'
import type { ObservableUseCase } from './ObservableUseCase'
import type { Result } from './Result'

const containerAtom = atom<Container | null>(null)

export const getRootContainerAtom = atom(get => get(containerAtom))

export const setRootContainerAtom = atom(null, (_get, set, container: Container | null) =>
  set(containerAtom, container)
)

/** Lets the atoms of the store resolve use cases from the container. */
export function setUpContainer(store: AtomStore, container: Container): void {
  store.set(setRootContainerAtom, container)
}

export type Invoke = <Args extends unknown[], T>(
  useCase: new (...collaborators: never[]) => ObservableUseCase<Args, T>,
  ...args: Args
) => Observable<Result<T>>

/** Runs a use case with the collaborators that the store's container gives it. */
export const invokeAtom = atom((get): Invoke => {
  const container = get(containerAtom)
  return (useCase, ...args) => {
    if (!container) throw new Error('No container was set up for this atom store')
    return container.get(useCase).invoke(...args)
  }
})
