import { type LateScreens, lateScreen } from '../navigation/lateScreen'
import { Screen } from '../navigation/Screen'

export const listingsScreens = {
  [Screen.ActiveListingMap]: lateScreen(
    async () => (await import('./map/ActiveListingsMapScreen')).ActiveListingsMapScreen
  )
} satisfies LateScreens
