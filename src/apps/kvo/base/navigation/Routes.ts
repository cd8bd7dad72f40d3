import type { RouteProp } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import type { MAIN, MAIN_MODALS } from '../constants/screenNames'

/** Parameters of the app's screens, by route name. Each feature adds its own. */
export interface Routes {
  [MAIN_MODALS]: undefined
  [MAIN]: undefined
}

export type RouteName = keyof Routes

type RouteTable = { [N in RouteName]: Routes[N] }

/** Types for the navigation's hooks: `useRoute<ScreenRoute<typeof WEB>>()` and `useNavigation<ScreenNavigation>()`. */
export type ScreenRoute<N extends RouteName> = RouteProp<RouteTable, N>
export type ScreenNavigation = NativeStackNavigationProp<RouteTable>

/** Parameters of a route. Optional if the route doesn't require any. */
export type RouteParams<N extends RouteName> = undefined extends Routes[N] ? [params?: Routes[N]] : [params: Routes[N]]
