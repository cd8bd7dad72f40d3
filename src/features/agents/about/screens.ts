import { type LateScreens, lateScreen } from '../navigation/lateScreen'
import { Screen } from '../navigation/Screen'

export const aboutScreens = {
  [Screen.EditAboutDetails]: lateScreen(async () => (await import('./editing/EditAboutDetails')).EditAboutDetails)
} satisfies LateScreens
