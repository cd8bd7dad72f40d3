import { type LazyScreens, lazyScreen } from '../navigation/lazyScreen'
import { Screen } from '../navigation/Screen'

export const aboutScreens = {
  [Screen.EditAboutDetails]: lazyScreen(async () => (await import('./editing/EditAboutDetails')).EditAboutDetails)
} satisfies LazyScreens
