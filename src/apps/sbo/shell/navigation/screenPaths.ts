import type { ScreenPaths } from '../../base/navigation/openScreen'
import { BOTTOM_TAB_NAVIGATOR, STUDIO } from '../../base/navigation/screenNames'
import type { Feature } from '../../kit/Feature'

const under = (path: string[], names: readonly string[]) => names.map(name => [name, path] as const)

/** Maps each screen to the navigators that contain it. */
export function screenPaths(features: readonly Feature[]): ScreenPaths {
  const tabs = [STUDIO, BOTTOM_TAB_NAVIGATOR]
  return Object.fromEntries([
    [STUDIO, []],
    [BOTTOM_TAB_NAVIGATOR, [STUDIO]],
    ...features.flatMap(feature => [
      ...under([], Object.keys(feature.rootScreens ?? {})),
      ...under([STUDIO], Object.keys(feature.drawerScreens ?? {})),
      ...Object.entries(feature.tabs ?? {}).flatMap(([tab, { screens }]) => [
        // If a screen has the same name as its tab, the name refers to the tab.
        ...under(tabs, [tab]),
        ...under(
          [...tabs, tab],
          screens.filter(name => name !== tab)
        )
      ])
    ])
  ])
}
