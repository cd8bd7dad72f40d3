import { type LateScreens, lateScreen } from '../navigation/lateScreen'
import { Screen } from '../navigation/Screen'

export const upgradeScreens = {
  [Screen.PackUpgrade]: lateScreen(async () => (await import('./PackUpgradeOfferScreen')).PackUpgradeOfferScreen)
} satisfies LateScreens
