import { type LazyScreens, lazyScreen } from '../navigation/lazyScreen'
import { Screen } from '../navigation/Screen'

export const upgradeScreens = {
  [Screen.PackUpgrade]: lazyScreen(async () => (await import('./PackUpgradeOfferScreen')).PackUpgradeOfferScreen)
} satisfies LazyScreens
