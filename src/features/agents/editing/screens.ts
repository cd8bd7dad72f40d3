import { type LateScreens, lateScreen } from '../navigation/lateScreen'
import { Screen } from '../navigation/Screen'

export const editingScreens = {
  [Screen.EditLanguages]: lateScreen(async () => (await import('./languages/EditLanguages')).EditLanguages)
} satisfies LateScreens
