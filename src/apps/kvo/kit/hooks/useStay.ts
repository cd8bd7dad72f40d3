import { useStay as useStayWhile } from '@core/payments/useStay'
import { useStore } from '../../stores/StoreProvider'

/** Keeps the agent on the screen until `onLeave` lets them go, or the session ends. */
export function useStay(isHeld: boolean, onLeave?: (leave: () => void) => void): void {
  const { auth } = useStore()
  useStayWhile(isHeld, () => auth.isLoggedIn, onLeave)
}
