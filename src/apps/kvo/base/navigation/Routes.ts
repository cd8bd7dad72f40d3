import type { MAIN, MAIN_MODALS } from '../constants/screenNames'

/** The screens of the app by the names of their routes, with what each takes. Every feature adds its own. */
export interface Routes {
  [MAIN_MODALS]: undefined
  [MAIN]: undefined
}

export type RouteName = keyof Routes

/** The parameters of a route, which may be left out where none is required. */
export type RouteParams<N extends RouteName> = undefined extends Routes[N] ? [params?: Routes[N]] : [params: Routes[N]]
