import type { RouteName } from './Routes'

/** Screens and tabs of this build, known before any navigator renders. Used to hide or disable links to others. */
export const knownScreens = new Set<RouteName>()
