import { type LateScreens, lateScreen } from '../navigation/lateScreen'
import { Screen } from '../navigation/Screen'

export const photoScreens = {
  [Screen.EditProfilePhoto]: lateScreen(async () => (await import('./EditProfilePhoto')).EditProfilePhoto),
  [Screen.EditProfileFrame]: lateScreen(async () => (await import('./EditProfileFrame')).EditProfileFrame)
} satisfies LateScreens
