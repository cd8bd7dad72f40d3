import { usePaymentLock as useCorePaymentLock } from '@core/payments/usePaymentLock'
import { useGlobalSnackbar } from '../../base/contexts/useGlobalSnackbar'
import { useStore } from '../../stores/StoreProvider'

/** Keeps the agent on the screen during a payment. */
export function usePaymentLock() {
  const { auth } = useStore()
  const { close } = useGlobalSnackbar()
  return useCorePaymentLock({ isSignedIn: () => auth.isLoggedIn, closeMessages: close })
}
