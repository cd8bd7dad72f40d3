import { type LazyScreens, lazyScreen } from '../navigation/lazyScreen'
import { Screen } from '../navigation/Screen'

export const cropScreens = {
  [Screen.CropImage]: lazyScreen(async () => (await import('./CropImageScreen')).CropImageScreen)
} satisfies LazyScreens
