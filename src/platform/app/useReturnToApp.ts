import { useEffect } from 'react'
import { AppState } from 'react-native'

/** Calls back when the agent returns from another app. Opening the phone's notifications doesn't count. */
export function useReturnToApp(onReturn: () => void) {
  useEffect(() => {
    // The app can start in the background, since browsers can open a tab there.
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
