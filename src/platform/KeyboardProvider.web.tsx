import type { PropsWithChildren } from 'react'

/** A browser moves the page for its keyboard by itself. */
export const KeyboardProvider = ({ children }: PropsWithChildren) => children
