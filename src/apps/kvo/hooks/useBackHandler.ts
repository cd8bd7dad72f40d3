import { useEffect, useRef } from 'react'
import { BackHandler, Platform } from 'react-native'

/** Asks the handler at every press of the phone's back button; true keeps the press from going further. */
export function useBackHandler(handler: () => boolean | null | undefined) {
  const newest = useRef(handler)
  useEffect(() => {
    newest.current = handler
  })
  useEffect(() => {
    // A browser's back button belongs to the navigation.
    if (Platform.OS === 'web') return
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => newest.current())
    return () => subscription.remove()
  }, [])
}
