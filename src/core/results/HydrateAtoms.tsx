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
  const enclosing = useStore()
  const [store] = useState(() => {
    const own = createStore()
    // Wrapped in a function, since the store would call a value that is one itself.
    for (const [atom, value] of atomValues) own.set(atom, () => value)
    own.set(setRootContainerAtom, enclosing.get(getRootContainerAtom))
    own.set(bindStoreToAgentAtom)
    return own
  })
  return <Provider store={store}>{children}</Provider>
}
