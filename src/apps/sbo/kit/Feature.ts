import type { ComponentType, PropsWithChildren, ReactNode } from 'react'
import type { RouteName } from '../base/navigation/Routes'
import type { TextId, Texts } from '../base/texts/Texts'
import type { UserRecord } from '../base/user/UserRecord'

interface ScreenEntry {
  // biome-ignore lint/suspicious/noExplicitAny: the navigator passes each screen its own props
  component: ComponentType<any>
}

export type Screens = { [N in RouteName]?: ScreenEntry }

export interface BarItemState {
  focused: boolean
  color: string
  /** Route name of the open tab. */
  openTab: string
}

export interface BarItem {
  icon: ReactNode
  /** Number in the badge on the icon. */
  badge?: number
  /** Runs on every press, even if the tab is already open. */
  onPress?: () => void
}

export interface Tab {
  component: ComponentType
  /** The screens in the tab's own stack. Deep links and `openScreen` use this list to find them. */
  screens: readonly RouteName[]
  label: TextId
  testId: string
  useBarItem: (look: BarItemState) => BarItem
}

/** The rows of the side menu, except the insights. `DrawerContent` sets their order. */
export type MenuRow = 'profile' | 'marketWatch' | 'subscription' | 'legal' | 'settings' | 'userGuide'

/** The entries in the menu's insights group. */
export type InsightName = 'marketAnalytics' | 'listingReport' | 'quarlo'

export interface Insight {
  component: ComponentType
  /** Whether the user has access to the insight. */
  isFor: (user: UserRecord) => boolean
}

/** A path such as "pro/v2/lead/:leadId". Segments after a colon become route params. */
interface ScreenLink {
  path: string
  /** Other paths that open the screen, such as "pro/market-watch/*". */
  alias?: string[]
  parse?: Record<string, (text: string) => unknown>
}

/** Returns a value for `parse` that ignores these params in deep links, because only the app itself may set them. */
export const ignoreInLinks = (...names: string[]): ScreenLink['parse'] =>
  Object.fromEntries(names.map(name => [name, () => undefined]))

/** Everything that a feature adds to the app. */
export interface Feature {
  /** Screens that open above the side menu and the tabs, which stay mounted. */
  rootScreens?: Screens
  /** Screens that the side menu opens in place of the tabs. */
  drawerScreens?: Screens
  tabs?: { [N in RouteName]?: Tab }
  menuRows?: { [row in MenuRow]?: ComponentType }
  insights?: { [entry in InsightName]?: Insight }
  /** Deep links, by the screen that they open. */
  links?: { [N in RouteName]?: string | ScreenLink }
  texts?: Partial<Texts>
  /**
   * Provides the feature's shared state. Can read the signed-in agent and the feature flags, and use the Apollo client.
   */
  Provider?: ComponentType<PropsWithChildren>
}
