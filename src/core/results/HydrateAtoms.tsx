import { createStore, type PrimitiveAtom, Provider, useStore } from 'jotai'
import { type PropsWithChildren, useState } from 'react'
import { bindStoreToAgentAtom, getRootContainerAtom, setRootContainerAtom } from './rootContainer'

type AtomValues<Values extends readonly unknown[]> = {
  readonly [I in keyof Values]: readonly [PrimitiveAtom<Values[I]>, NoInfer<Values[I]>]
}

interface Props<Values extends readonly unknown[]> {
  atomValues: AtomValues<Values>
}

/** Provides its children with a new atom store that has these values, and the container of the outer store. */
export function HydrateAtoms<Values extends readonly unknown[]>({
  atomValues,
  children
}: PropsWithChildren<Props<Values>>) {
  const outerStore = useStore()
  const [store] = useState(() => {
    const innerStore = createStore()
    // Wrapped in a function, since the store would call a value that is one itself.
    for (const [atom, value] of atomValues) innerStore.set(atom, () => value)
    innerStore.set(setRootContainerAtom, outerStore.get(getRootContainerAtom))
    innerStore.set(bindStoreToAgentAtom)
    return innerStore
  })
  return <Provider store={store}>{children}</Provider>
}
