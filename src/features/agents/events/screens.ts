import { type LazyScreens, lazyScreen } from '../navigation/lazyScreen'
import { Screen } from '../navigation/Screen'

export const eventsScreens = {
  [Screen.CreateEvent]: lazyScreen(async () => (await import('./CreateEvent')).CreateEvent),
  [Screen.SelectListing]: lazyScreen(async () => (await import('./SelectListing')).SelectListing)
} satisfies LazyScreens
