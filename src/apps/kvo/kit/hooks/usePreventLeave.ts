import { usePreventLeave as useCorePreventLeave } from '@core/navigation/usePreventLeave'
import { confirmBeforeUnload } from '@platform/confirmBeforeUnload'
import { useEffect, useRef } from 'react'
import { useStore } from '../../stores/StoreProvider'

/**
 * Keeps the agent on the screen until `onLeave` lets them go or the session ends. Browsers ask before they reload the
 * page. If `onLeave` returns a function, it runs once `isBlocked` is false, to close the dialog.
 */
export function usePreventLeave(isBlocked: boolean, onLeave?: (leave: () => void) => unknown): void {
  const { auth } = useStore()
  const closeDialog = useRef<unknown>(undefined)
  useCorePreventLeave(
    isBlocked,
    () => auth.isLoggedIn,
    leave => {
      closeDialog.current = onLeave?.(leave)
    }
  )
  useEffect(() => (isBlocked ? confirmBeforeUnload(() => auth.isLoggedIn) : undefined), [isBlocked, auth])
  useEffect(() => {
    if (!isBlocked && typeof closeDialog.current === 'function') closeDialog.current()
  }, [isBlocked])
}
