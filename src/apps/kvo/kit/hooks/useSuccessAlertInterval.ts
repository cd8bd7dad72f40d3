import { useEffect } from 'react'
import { change } from '../../stores/change'
import { useStore } from '../../stores/StoreProvider'

const shownFor = 5000

/** Takes the alert of a success away after a while. For observers. */
export function useSuccessAlertInterval() {
  const { appState } = useStore()
  const { showNotificationAlert } = appState
  useEffect(() => {
    if (!showNotificationAlert) return
    const timer = setTimeout(() => change(appState, { showNotificationAlert: false }), shownFor)
    return () => clearTimeout(timer)
  }, [appState, showNotificationAlert])
}
