import type { ComponentType } from 'react'
import type { RouteName, Routes } from '../base/navigation/Routes'
import type { TextId, TextTables } from '../base/texts/Texts'
import type { AppStore } from '../stores/AppStore'
import type { LateStores } from '../stores/Stores'
import type { LinkParameters } from './links/LinkParameters'
import type { Query } from './links/parseQuery'
import type { RouteMatch } from './links/routePatterns'
import type { Screens } from './navigation/createScreenStack'
import type { TabOptions } from './tab-bar/BottomTabBar'
import type { ThemeSections } from './theme/createTheme'

/** What depends on the agent reads the stores, and changes with them. */
export interface Tab {
  component: ComponentType
  title: TextId
  /** Whether this agent has the tab. */
  isThere?: (store: AppStore) => boolean
  options?: TabOptions | ((store: AppStore) => TabOptions)
  /** Hears of every press, also on the tab that is open. */
  onPress?: (store: AppStore) => void
}

export interface ScreenLink<N extends RouteName = RouteName> {
  /** Whether this agent has the screen. */
  isThere?: () => boolean
  /** What the screen gets of the link's parameters; all others are dropped. Without an answer nothing opens. */
  params?: (query: Query) => Routes[N] | undefined
}

/** What links from outside the app open. */
export interface Links {
  /** Short links such as "/listing?status_code=ACT", by their first word. */
  short?: Record<string, (query: Query, match: RouteMatch, isNotification: boolean) => void>
  /** Links to the marketplace sites, by the last part of their address. */
  pages?: Record<string, (parameters: LinkParameters, isNotification: boolean) => void>
  /** Links that name the screen itself. */
  screens?: { [N in RouteName]?: ScreenLink<N> }
}

/** A screen that opens by itself, or what is drawn over the home screen. It sees to it that it is not due again. */
export type Hint = { isDue: (store: AppStore) => boolean } & (
  | { screen: RouteName }
  | { overlay: ComponentType<{ onClose: () => void }> }
)

/** All that the app's frame has to know of a feature. */
export interface Feature {
  /** Screens over the tabs, which stay where they are. */
  mainScreens?: Screens
  /** Screens over all of those. */
  modalScreens?: Screens
  /** Screens that have nothing of the main navigation around them. */
  rootScreens?: Screens
  tabs?: { [N in RouteName]?: Tab }
  /** Under which names analytics counts the views of its screens. */
  pageViews?: { [N in keyof Routes]?: string }
  links?: Links
  hints?: Hint[]
  texts?: TextTables
  looks?: ThemeSections
  stores?: LateStores
}
