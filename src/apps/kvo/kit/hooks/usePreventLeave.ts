import { usePreventLeave as useStayWhile } from '@core/navigation/usePreventLeave'
import { confirmBeforeUnload } from '@platform/confirmBeforeUnload'
import { useEffect, useRef } from 'react'
import { useStore } from '../../stores/StoreProvider'

/**
 * Keeps the agent on the screen until `onLeave` lets them go or the session ends. Browsers ask before they reload the
 * page. If `onLeave` returns a function, it runs once `isHeld` is false, to close the question.
 */
export function usePreventLeave(isHeld: boolean, onLeave?: (leave: () => void) => unknown): void {
  const { auth } = useStore()
  const question = useRef<unknown>(undefined)
  useStayWhile(
    isHeld,
    () => auth.isLoggedIn,
    leave => {
      question.current = onLeave?.(leave)
    }
  )
  useEffect(() => (isHeld ? confirmBeforeUnload(() => auth.isLoggedIn) : undefined), [isHeld, auth])
  useEffect(() => {
    if (!isHeld && typeof question.current === 'function') question.current()
  }, [isHeld])
}
