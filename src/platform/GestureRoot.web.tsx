import type { PropsWithChildren } from 'react'

/** Gestures need no root in a browser, and their library is too heavy for the first screen. */
export const GestureRoot = ({ children }: PropsWithChildren) => children
