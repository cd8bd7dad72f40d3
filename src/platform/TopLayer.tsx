import type { PropsWithChildren } from 'react'

/** Renders its children above everything else in the app. */
export const TopLayer = ({ children }: PropsWithChildren) => children
