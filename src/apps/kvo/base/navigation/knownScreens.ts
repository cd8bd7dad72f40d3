import type { RouteName } from './Routes'

/**
 * The screens and tabs that the features of this build have, also before any navigator is drawn. What leads to
 * another one is left out.
 */
export const knownScreens = new Set<RouteName>()
