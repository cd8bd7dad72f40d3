import { useEffect } from 'react'
import { change } from '../../stores/change'
import { useStore } from '../../stores/StoreProvider'

const displayDuration = 5000

/** Hides the success alert after 5 seconds. Only for observer components. */
export function useSuccessAlertInterval() {
  const { appState } = useStore()
  const { showNotificationAlert } = appState
  useEffect(() => {
    if (!showNotificationAlert) return
    const timer = setTimeout(() => change(appState, { showNotificationAlert: false }), displayDuration)
    return () => clearTimeout(timer)
  }, [appState, showNotificationAlert])
}
