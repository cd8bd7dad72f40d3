/*
 * Wraps its children with the shared badge count and, on mount, decides whether to show the
 * permission prompt. isPromptDue checks the permission and a stored flag, its answer goes through
 * isPrompting into useModalQueue, and the lazily loaded prompt is rendered once that hook returns
 * true.
 */
import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { useModalQueue } from '@vimble/front/windows'
import { type PropsWithChildren, useEffect, useMemo, useState } from 'react'
import { CrashReporter } from '../../base/services/CrashReporter'
import { Notification } from '../../base/services/Notification'
import { KEY } from '../../base/storage/KEY'
import { records } from '../../base/storage/records'
import { createSharedState } from '../../stores/createSharedState'
import { useBrazeInitializer } from '../../stores/messages/useBrazeInitializer'

const NotificationPermissionPrompt = lazyComponent(
  async () => (await import('./NotificationPermissionPrompt')).NotificationPermissionPrompt,
  undefined,
  { isUnseen: true }
)

function useBadge() {
  const { notificationBadge, setNotificationBadge } = useBrazeInitializer()
  return useMemo(() => ({ notificationBadge, setNotificationBadge }), [notificationBadge, setNotificationBadge])
}
const [BadgeProvider, useNotificationBadge] = createSharedState(useBadge)

export { useNotificationBadge }

/** Resolves to whether to ask for permission: once after each sign-in, if notifications are off. */
async function isPromptDue(): Promise<boolean> {
  // Has to come first: with permission granted no flag is written, so the prompt can still come
  // after notifications are turned off.
  if (await Notification.isNotificationPermissionGranted()) return false
  if (await records.getItem(KEY.notificationPermissionPrompted)) return false
  // The flag is stored before the prompt appears, so a restart while it is open doesn't ask again.
  await records.setItem(KEY.notificationPermissionPrompted, true)
  return true
}

/** Counts unread notifications, and asks for permission to show notifications. */
export function NotificationsProvider({ children }: PropsWithChildren) {
  const [isPrompting, setPrompting] = useState(false)
  useEffect(() => {
    isPromptDue().then(setPrompting, CrashReporter.reportHandledException)
  }, [])
  const isShown = useModalQueue(isPrompting)
  return (
    <BadgeProvider>
      {children}
      {isShown ? <NotificationPermissionPrompt visible onPress={setPrompting} /> : null}
    </BadgeProvider>
  )
}
