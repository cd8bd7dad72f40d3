import { useEffect } from 'react'
import { AppState } from 'react-native'

/** Tells when the agent comes back from another app. A glance at the phone's notifications is no leaving. */
export function useReturnToApp(onReturn: () => void) {
  useEffect(() => {
    // Browsers open tabs behind the one in front.
    let isAway = AppState.currentState === 'background'
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'background') isAway = true
      if (state !== 'active' || !isAway) return
      isAway = false
      onReturn()
    })
    return () => subscription.remove()
  }, [onReturn])
}
