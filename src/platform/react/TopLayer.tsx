import type { PropsWithChildren } from 'react'

/** Renders its children above the rest of the app. Only browsers need a separate layer for that. */
export const TopLayer = ({ children }: PropsWithChildren) => children
