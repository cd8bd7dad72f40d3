import { type LazyScreens, lazyScreen } from '../navigation/lazyScreen'
import { Screen } from '../navigation/Screen'

export const photoScreens = {
  [Screen.EditProfilePhoto]: lazyScreen(async () => (await import('./EditProfilePhoto')).EditProfilePhoto),
  [Screen.EditProfileFrame]: lazyScreen(async () => (await import('./EditProfileFrame')).EditProfileFrame)
} satisfies LazyScreens
