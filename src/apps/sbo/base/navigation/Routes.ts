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

interface LeadsWanted {
  listingId?: string | number
  /** Any text will do. */
  unread?: string
  leadQuality?: readonly string[]
  leadType?: readonly string[]
  role?: readonly string[]
  source?: readonly string[]
}

/** The screens of the app by the names of their routes, with what each takes. Every feature adds its own. */
export interface Routes {
  [STUDIO]: undefined
  [BOTTOM_TAB_NAVIGATOR]: undefined
  [NOTIFICATION_SETTINGS]: undefined
  [LISTINGS_NAVIGATOR]: undefined
  [SUBSCRIPTION]: undefined
  /** Which leads are wanted. Without any of these, the agent's own choice stays. */
  [LEAD_MANAGEMENT]: LeadsWanted | undefined
}

export type RouteName = keyof Routes

type RouteTable = { [N in RouteName]: Routes[N] }

/** For the navigation's hooks: `useRoute<ScreenRoute<'LeadDetails'>>()` and `useNavigation<ScreenNavigation>()`. */
export type ScreenRoute<N extends RouteName> = RouteProp<RouteTable, N>
export type ScreenNavigation = NativeStackNavigationProp<RouteTable>

/** The parameters of a route, which may be left out where none is required. */
export type RouteParams<N extends RouteName> = undefined extends Routes[N] ? [params?: Routes[N]] : [params: Routes[N]]
