import { type PropsWithChildren, useDeferredValue } from 'react'

/** What lies below the view while a screen opens. It is drawn right after the rest, which nobody need wait for. */
export const BelowView = ({ children }: PropsWithChildren) => useDeferredValue(true, false) && children
