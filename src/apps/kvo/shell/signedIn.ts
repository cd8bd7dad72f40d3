import '../kit/signedIn'
import { ROUTE_NAME_TO_ANALYTICS_SCREEN } from '../base/constants/analyticsScreens'
import { addTexts } from '../base/localization/messages'
import { knownScreens } from '../base/navigation/knownScreens'
import type { RouteName } from '../base/navigation/Routes'
import type { Feature } from '../kit/Feature'
import { knownHints } from '../kit/hints'
import { addThemeSections } from '../kit/theme/createTheme'
import { addStores } from '../stores/AppStore'
import { features } from './features'
import { rootScreens } from './navigation/rootScreens'

// Import this file before showing anything to signed-in agents: it registers the features' texts, styles and stores.
for (const { texts, themeSections, stores, pageViews, hints = [] } of features) {
  if (texts) addTexts(texts)
  if (themeSections) addThemeSections(themeSections)
  if (stores) addStores(stores)
  knownHints.push(...hints)
  Object.assign(ROUTE_NAME_TO_ANALYTICS_SCREEN, pageViews)
}

type Tables = 'mainScreens' | 'modalScreens' | 'rootScreens' | 'tabs'

/** Merges one property of all features, such as `tabs`, into a single object. */
export const mergeFeatureTables = <K extends Tables>(name: K): NonNullable<Feature[K]> =>
  Object.assign({}, ...features.map(feature => feature[name]))

for (const table of ['mainScreens', 'modalScreens', 'rootScreens', 'tabs'] as const) {
  for (const name of Object.keys(mergeFeatureTables(table))) knownScreens.add(name as RouteName)
}
rootScreens.set({ ...rootScreens.get(), ...mergeFeatureTables('rootScreens') })
