import { useStay as useStayWhile } from '@core/navigation/useStay'
import { askBeforePageGoes } from '@platform/askBeforePageGoes'
import { useEffect, useRef } from 'react'
import { useStore } from '../../stores/StoreProvider'

/**
 * Keeps the agent on the screen until `onLeave` lets them go, or the session ends. A browser asks before it reloads the
 * page. The question that `onLeave` asks goes, by what it gives back, as soon as nothing holds them any more.
 */
export function useStay(isHeld: boolean, onLeave?: (leave: () => void) => unknown): void {
  const { auth } = useStore()
  const question = useRef<unknown>(undefined)
  useStayWhile(
    isHeld,
    () => auth.isLoggedIn,
    leave => {
      question.current = onLeave?.(leave)
    }
  )
  useEffect(() => (isHeld ? askBeforePageGoes(() => auth.isLoggedIn) : undefined), [isHeld, auth])
  useEffect(() => {
    if (!isHeld && typeof question.current === 'function') question.current()
  }, [isHeld])
}
