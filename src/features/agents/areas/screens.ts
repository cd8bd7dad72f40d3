import { type LazyScreens, lazyScreen } from '../navigation/lazyScreen'
import { Screen } from '../navigation/Screen'

export const areasScreens = {
  [Screen.EditOperatesIn]: lazyScreen(async () => (await import('./EditOperatesIn')).EditOperatesIn)
} satisfies LazyScreens
