import { CommonActions, DrawerActions, type NavigationContainerRef } from '@react-navigation/native'
import type { RouteName, RouteParams } from './Routes'
import { BOTTOM_TAB_NAVIGATOR } from './screenNames'

type Navigator = Pick<NavigationContainerRef<Record<string, object | undefined>>, 'dispatch'>

/** The navigators around each screen, from the outside in. */
export type ScreenPaths = Partial<Record<string, readonly string[]>>

let navigator: Navigator | null = null
let paths: ScreenPaths = {}

/** The frame says where the screens are to be found. */
export function setNavigator(reference: Navigator | null, screenPaths: ScreenPaths = {}): void {
  navigator = reference
  paths = screenPaths
}

/** Whether the app has that screen. */
export const hasScreen = (name: string): boolean => paths[name] !== undefined

/**
 * Opens a screen wherever it lies, and closes what lies above it. The navigation's own `navigate` finds only what the
 * current screen has around it.
 */
export function openScreen<N extends RouteName>(name: N, ...[params]: RouteParams<N>): void {
  const [outermost = name, ...inner] = [...(paths[name] ?? []), name]
  // Made anew for every press: the same object given twice opens nothing.
  const nested = inner.reduceRight<object | undefined>(
    (below, screen) => ({ screen, params: below, initial: false, pop: true }),
    params && { ...(params as object) }
  )
  navigator?.dispatch(CommonActions.navigate(outermost, nested, { pop: true }))
  // The side menu would go on covering the tabs.
  if (inner.includes(BOTTOM_TAB_NAVIGATOR)) navigator?.dispatch(DrawerActions.closeDrawer())
}
