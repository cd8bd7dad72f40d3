import type { PropsWithChildren } from 'react'

/** Browsers adjust the page to their keyboard themselves. */
export const KeyboardProvider = ({ children }: PropsWithChildren) => children
