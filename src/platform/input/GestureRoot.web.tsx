import type { PropsWithChildren } from 'react'

/** Browsers need no root view for gestures, and the gesture library would slow down the first screen. */
export const GestureRoot = ({ children }: PropsWithChildren) => children
