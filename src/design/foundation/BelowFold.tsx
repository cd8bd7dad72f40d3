import { type PropsWithChildren, useDeferredValue } from 'react'

/** Renders content below the fold a moment later, so that the rest of a new screen appears sooner. */
export const BelowFold = ({ children }: PropsWithChildren) => useDeferredValue(true, false) && children
