import type { PropsWithChildren } from 'react'

/** Lies above everything else that the app draws. */
export const TopLayer = ({ children }: PropsWithChildren) => children
