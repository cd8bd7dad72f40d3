import { BackHandler } from 'react-native'

/**
 * Calls the handler when the phone's back button is pressed. The newest handler runs first. Once one returns true, the
 * others don't run.
 */
export function watchBackPresses(handler: () => boolean | null | undefined): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler)
  return () => subscription.remove()
}
