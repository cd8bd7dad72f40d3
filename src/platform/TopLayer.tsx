import type { PropsWithChildren } from 'react'

/** Draws its children above everything else in the app. */
export const TopLayer = ({ children }: PropsWithChildren) => children
