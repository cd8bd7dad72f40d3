import { useAppStateUtils } from '@platform/useAppStateUtils'
import { useCallback, useEffect, useState } from 'react'
import { Notification } from '../../base/services/Notification'

/** Whether the phone shows the app's notifications. The agent may change it while they are away. */
export function usePermission(): boolean {
  const [isGranted, setGranted] = useState(true)
  const ask = useCallback(() => {
    Notification.isNotificationPermissionGranted().then(setGranted, () => undefined)
  }, [])
  useEffect(ask, [ask])
  useAppStateUtils(ask)
  return isGranted
}
