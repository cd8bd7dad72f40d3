import { type LateScreens, lateScreen } from '../navigation/lateScreen'
import { Screen } from '../navigation/Screen'

export const cropScreens = {
  [Screen.CropImage]: lateScreen(async () => (await import('./CropImageScreen')).CropImageScreen)
} satisfies LateScreens
