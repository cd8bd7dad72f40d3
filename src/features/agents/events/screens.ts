import { type LateScreens, lateScreen } from '../navigation/lateScreen'
import { Screen } from '../navigation/Screen'

export const eventsScreens = {
  [Screen.CreateEvent]: lateScreen(async () => (await import('./CreateEvent')).CreateEvent),
  [Screen.SelectListing]: lateScreen(async () => (await import('./SelectListing')).SelectListing)
} satisfies LateScreens
