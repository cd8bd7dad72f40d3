import { useAppStateUtils } from '@platform/app/useAppStateUtils'
import { useCallback, useEffect, useState } from 'react'
import { Notification } from '../../base/services/Notification'

/** Returns whether the phone shows the app's notifications. Checks again when the agent returns to the app. */
export function usePermission(): boolean {
  const [isGranted, setGranted] = useState(true)
  const check = useCallback(() => {
    Notification.isNotificationPermissionGranted().then(setGranted, () => undefined)
  }, [])
  useEffect(check, [check])
  useAppStateUtils(check)
  return isGranted
}
