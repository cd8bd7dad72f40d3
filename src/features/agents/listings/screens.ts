import { type LazyScreens, lazyScreen } from '../navigation/lazyScreen'
import { Screen } from '../navigation/Screen'

export const listingsScreens = {
  [Screen.ActiveListingMap]: lazyScreen(
    async () => (await import('./map/ActiveListingsMapScreen')).ActiveListingsMapScreen
  )
} satisfies LazyScreens
