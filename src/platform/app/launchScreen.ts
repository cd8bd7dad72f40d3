import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen'

/** The native splash screen, shown until the first screen has rendered. */
export const launchScreen = {
  keep: () => void preventAutoHideAsync().catch(() => undefined),
  hide: () => void hideAsync().catch(() => undefined)
}
