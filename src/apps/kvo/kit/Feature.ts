import type { ComponentType } from 'react'
import type { RouteName, Routes } from '../base/navigation/Routes'
import type { TextId, TextTables } from '../base/texts/Texts'
import type { LateStores } from '../stores/Stores'
import type { LinkParameters } from './links/LinkParameters'
import type { Query } from './links/parseQuery'
import type { RouteMatch } from './links/routePatterns'
import type { Screens } from './navigation/createScreenStack'
import type { TabOptions } from './tab-bar/BottomTabBar'
import type { ThemeSections } from './theme/createTheme'

export interface Tab extends TabOptions {
  component: ComponentType
  title: TextId
}

export interface ScreenLink {
  /** Whether this agent has the screen. */
  isThere?: () => boolean
  /** The parameters that outsiders may hand over; all others are dropped. */
  takes?: readonly string[]
}

/** What links from outside the app open. */
export interface Links {
  /** Short links such as "/listing?status_code=ACT", by their first word. */
  short?: Record<string, (query: Query, match: RouteMatch, isNotification: boolean) => void>
  /** Links to the marketplace sites, by the last part of their address. */
  pages?: Record<string, (parameters: LinkParameters, isNotification: boolean) => void>
  /** Links that name the screen itself. */
  screens?: { [N in RouteName]?: ScreenLink }
}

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
  texts?: TextTables
  looks?: ThemeSections
  stores?: LateStores
}
