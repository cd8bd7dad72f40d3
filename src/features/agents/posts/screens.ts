import { type LazyScreens, lazyScreen } from '../navigation/lazyScreen'
import { Screen } from '../navigation/Screen'

export const postsScreens = {
  [Screen.Post]: lazyScreen(async () => (await import('./PostScreen')).PostScreen),
  [Screen.CreatePost]: lazyScreen(async () => (await import('./form/CreatePost')).CreatePost)
} satisfies LazyScreens
