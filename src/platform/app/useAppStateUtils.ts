import { useEffect, useRef } from 'react'
import { AppState } from 'react-native'

const isAway = (state: string) => state === 'inactive' || state === 'background'

/** Calls back when the app comes to the foreground and when it goes to the background. */
export function useAppStateUtils(onForeground?: () => void, onBackground?: () => void) {
  const last = useRef(AppState.currentState)
  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => {
      const previous = last.current
      last.current = state
      if (isAway(previous) && state === 'active') onForeground?.()
      else if (previous === 'active' && isAway(state)) onBackground?.()
    })
    return () => subscription.remove()
  }, [onForeground, onBackground])
}
