import { type LateScreens, lateScreen } from '../navigation/lateScreen'
import { Screen } from '../navigation/Screen'

export const postsScreens = {
  [Screen.Post]: lateScreen(async () => (await import('./PostScreen')).PostScreen),
  [Screen.CreatePost]: lateScreen(async () => (await import('./form/CreatePost')).CreatePost)
} satisfies LateScreens
