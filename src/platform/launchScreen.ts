import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen'

/** What the phone shows from the touch on the icon until the first screen is drawn. */
export const launchScreen = {
  keep: () => void preventAutoHideAsync().catch(() => undefined),
  hide: () => void hideAsync().catch(() => undefined)
}
