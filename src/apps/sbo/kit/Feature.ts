import type { ComponentType, PropsWithChildren, ReactNode } from 'react'
import type { RouteName } from '../base/navigation/Routes'
import type { TextId, Texts } from '../base/texts/Texts'
import type { UserRecord } from '../base/user/UserRecord'

interface ScreenEntry {
  // biome-ignore lint/suspicious/noExplicitAny: screens take the properties that the navigator gives
  component: ComponentType<any>
}

export type Screens = { [N in RouteName]?: ScreenEntry }

export interface BarItemLook {
  focused: boolean
  color: string
  /** The tab that is open. */
  openTab: string
}

export interface BarItem {
  icon: ReactNode
  /** The number in the bubble over the icon. */
  badge?: number
  /** What else happens on every press, also on the tab that is open. */
  onPress?: () => void
}

export interface Tab {
  component: ComponentType
  /** The screens of the tab's own stack, for links and `openScreen`. */
  screens: readonly RouteName[]
  label: TextId
  testId: string
  useBarItem: (look: BarItemLook) => BarItem
}

/** The rows of the side menu, but for the insights. The frame keeps their order. */
export type MenuRow = 'profile' | 'marketWatch' | 'subscription' | 'legal' | 'settings' | 'userGuide'

/** The entries of the menu's insights. */
export type InsightName = 'marketAnalytics' | 'listingReport' | 'quarlo'

export interface Insight {
  component: ComponentType
  /** Who has it. */
  isFor: (user: UserRecord) => boolean
}

/** A path such as "pro/v2/lead/:leadId"; what follows a colon becomes a parameter of the screen. */
interface ScreenLink {
  path: string
  /** Other paths that lead there, such as "pro/market-watch/*". */
  alias?: string[]
  parse?: Record<string, (text: string) => unknown>
}

/** For the `parse` of a link: parameters that only the app itself hands over. */
export const byAppAlone = (...names: string[]): ScreenLink['parse'] =>
  Object.fromEntries(names.map(name => [name, () => undefined]))

/** All that the app's frame has to know of a feature. */
export interface Feature {
  /** Screens above the side menu and the tabs, which stay where they are. */
  rootScreens?: Screens
  /** Screens that the side menu opens in the place of the tabs. */
  drawerScreens?: Screens
  tabs?: { [N in RouteName]?: Tab }
  menuRows?: { [row in MenuRow]?: ComponentType }
  insights?: { [entry in InsightName]?: Insight }
  /** Links from outside, by the screen that they open. */
  links?: { [N in RouteName]?: string | ScreenLink }
  texts?: Partial<Texts>
  /** Holds the state that the feature shares. It finds the agent, the flags and the client above it. */
  Provider?: ComponentType<PropsWithChildren>
}
