import { createStore, type PrimitiveAtom, Provider, useStore } from 'jotai'
import { type PropsWithChildren, useState } from 'react'
import { bindStoreToAgentAtom, getRootContainerAtom, setRootContainerAtom } from './rootContainer'

type AtomValues<Values extends readonly unknown[]> = {
  readonly [I in keyof Values]: readonly [PrimitiveAtom<Values[I]>, NoInfer<Values[I]>]
}

interface Props<Values extends readonly unknown[]> {
  atomValues: AtomValues<Values>
}

/**
 * Gives its children a new atom store with these initial values. The store inherits the dependency injection container
 * of the outer store.
 */
export function HydrateAtoms<Values extends readonly unknown[]>({
  atomValues,
  children
}: PropsWithChildren<Props<Values>>) {
  const outerStore = useStore()
  const [store] = useState(() => {
    const innerStore = createStore()
    // Wrap the value in a function: if the value were a function itself, the store would call it.
    for (const [atom, value] of atomValues) innerStore.set(atom, () => value)
    innerStore.set(setRootContainerAtom, outerStore.get(getRootContainerAtom))
    innerStore.set(bindStoreToAgentAtom)
    return innerStore
  })
  return <Provider store={store}>{children}</Provider>
}
