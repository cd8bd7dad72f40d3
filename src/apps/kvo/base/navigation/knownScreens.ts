import type { RouteName } from './Routes'

/** Names of all screens and tabs in this build. Links to other screens are hidden or disabled. */
export const knownScreens = new Set<RouteName>()
