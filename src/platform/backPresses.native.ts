import { BackHandler } from 'react-native'

/** Asks the handler at every press of the phone's back button, the newest handler first, until one answers true. */
export function watchBackPresses(handler: () => boolean | null | undefined): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler)
  return () => subscription.remove()
}
