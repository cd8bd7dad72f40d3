import { createStore, Provider, useStore, type WritableAtom } from 'jotai'
import { type PropsWithChildren, useState } from 'react'
import { getRootContainerAtom, setRootContainerAtom } from './rootContainer'

// biome-ignore lint/suspicious/noExplicitAny: a list of atoms of different kinds
type AtomValue = readonly [WritableAtom<any, any[], unknown>, unknown]

interface Props {
  atomValues: readonly AtomValue[]
}

/** Gives its children a fresh atom store with these values and the enclosing store's container. */
export function HydrateAtoms({ atomValues, children }: PropsWithChildren<Props>) {
  const enclosing = useStore()
  const [store] = useState(() => {
    const own = createStore()
    for (const [atom, value] of atomValues) own.set(atom, value)
    own.set(setRootContainerAtom, enclosing.get(getRootContainerAtom))
    return own
  })
  return <Provider store={store}>{children}</Provider>
}
