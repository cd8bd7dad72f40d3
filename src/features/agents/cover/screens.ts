import { type LateScreens, lateScreen } from '../navigation/lateScreen'
import { Screen } from '../navigation/Screen'

export const coverScreens = {
  [Screen.CoverMediaScreen]: lateScreen(async () => (await import('./video/CoverMediaScreen')).CoverMediaScreen),
  [Screen.AddBackgroundVideo]: lateScreen(async () => (await import('./video/AddBackgroundVideo')).AddBackgroundVideo)
} satisfies LateScreens
