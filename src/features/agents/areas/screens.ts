import { type LateScreens, lateScreen } from '../navigation/lateScreen'
import { Screen } from '../navigation/Screen'

export const areasScreens = {
  [Screen.EditOperatesIn]: lateScreen(async () => (await import('./EditOperatesIn')).EditOperatesIn)
} satisfies LateScreens
