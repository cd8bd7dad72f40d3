import { usePaymentLock as useHeldScreenOf } from '@core/payments/usePaymentLock'
import { useGlobalSnackbar } from '../../base/contexts/useGlobalSnackbar'
import { useStore } from '../../stores/StoreProvider'

/** Keeps the agent on the screen during a payment. */
export function usePaymentLock() {
  const { auth } = useStore()
  const { close } = useGlobalSnackbar()
  return useHeldScreenOf({ isSignedIn: () => auth.isLoggedIn, closeMessages: close })
}
