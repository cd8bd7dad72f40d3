import { type LazyScreens, lazyScreen } from '../navigation/lazyScreen'
import { Screen } from '../navigation/Screen'

export const coverScreens = {
  [Screen.CoverMediaScreen]: lazyScreen(async () => (await import('./video/CoverMediaScreen')).CoverMediaScreen),
  [Screen.AddBackgroundVideo]: lazyScreen(async () => (await import('./video/AddBackgroundVideo')).AddBackgroundVideo)
} satisfies LazyScreens
