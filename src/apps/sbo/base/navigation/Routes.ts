import type { RouteProp } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import type {
  BOTTOM_TAB_NAVIGATOR,
  LEAD_MANAGEMENT,
  LISTINGS_NAVIGATOR,
  NOTIFICATION_SETTINGS,
  STUDIO,
  SUBSCRIPTION
} from './screenNames'

interface LeadFilterParams {
  listingId?: string | number
  /** "NEW" shows only unread leads. */
  unread?: string
  leadQuality?: readonly string[]
  leadType?: readonly string[]
  role?: readonly string[]
  source?: readonly string[]
}

/** Parameters of each screen by route name. Every feature adds its own screens. */
export interface Routes {
  [STUDIO]: undefined
  [BOTTOM_TAB_NAVIGATOR]: undefined
  [NOTIFICATION_SETTINGS]: undefined
  [LISTINGS_NAVIGATOR]: undefined
  [SUBSCRIPTION]: undefined
  /** Filters to apply to the leads. Undefined keeps the agent's current filters. */
  [LEAD_MANAGEMENT]: LeadFilterParams | undefined
}

export type RouteName = keyof Routes

type RouteTable = { [N in RouteName]: Routes[N] }

/**
 * Types for React Navigation's hooks: `useRoute<ScreenRoute<'LeadDetails'>>()` and `useNavigation<ScreenNavigation>()`.
 */
export type ScreenRoute<N extends RouteName> = RouteProp<RouteTable, N>
export type ScreenNavigation = NativeStackNavigationProp<RouteTable>

/** Parameters of a route. Optional if the route requires none. */
export type RouteParams<N extends RouteName> = undefined extends Routes[N] ? [params?: Routes[N]] : [params: Routes[N]]
