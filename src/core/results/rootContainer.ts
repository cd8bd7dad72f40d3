import { AuthTokenRecord } from '@core/network/AuthTokenRecord'
import { agentContainer } from '@core/network/agentContainer'
import { AgentSignedOutError, createAgentCheck } from '@core/network/createAgentCheck'
import type { Container } from 'inversify'
import { atom } from 'jotai'
import { type Observable, of } from 'rxjs'
import type { AtomStore } from './atomStore'
import type { ObservableUseCase } from './ObservableUseCase'
import { failure, type Result } from './Result'

const containerAtom = atom<Container | null>(null)

export const getRootContainerAtom = atom(get => get(containerAtom))

export const setRootContainerAtom = atom(null, (_get, set, container: Container | null) =>
  set(containerAtom, container)
)

const agentCheckAtom = atom({ isSameAgent: (): boolean => true })

/** Binds the store to the signed-in agent, so that it sends no more requests after a sign-out. */
export const bindStoreToAgentAtom = atom(null, (get, set) => {
  const container = get(containerAtom)
  if (!container) return
  set(containerAtom, agentContainer(container))
  set(agentCheckAtom, { isSameAgent: createAgentCheck(container.get(AuthTokenRecord)) })
})

/** Lets the atoms of the store resolve use cases from the container. */
export function setUpContainer(store: AtomStore, container: Container): void {
  store.set(setRootContainerAtom, container)
}

/**
 * Whether somebody is signed in right now. Reads the stored tokens, because a sign-out closes the screen before the
 * atoms are updated.
 */
export const checkIsSignedInAtom = atom(null, get => get(containerAtom)?.get(AuthTokenRecord).exist() ?? false)

export type Invoke = <Args extends unknown[], T>(
  useCase: new (...collaborators: never[]) => ObservableUseCase<Args, T>,
  ...args: Args
) => Observable<Result<T>>

/** Creates a use case with its dependencies from the store's container, and runs it. */
export const invokeAtom = atom((get): Invoke => {
  const container = get(containerAtom)
  const agentCheck = get(agentCheckAtom)
  return (useCase, ...args) => {
    if (!container) throw new Error('No container was set up for this atom store')
    if (!agentCheck.isSameAgent()) return of(failure(new AgentSignedOutError()))
    return container.get(useCase).invoke(...args)
  }
})
