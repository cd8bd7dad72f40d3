import { useHeldScreen as useHeldScreenOf } from '@core/payments/useHeldScreen'
import { useGlobalSnackbar } from '../../base/contexts/useGlobalSnackbar'
import { useStore } from '../../stores/StoreProvider'

/** Keeps the agent on the screen during a payment. */
export function useHeldScreen() {
  const { auth } = useStore()
  const { close } = useGlobalSnackbar()
  return useHeldScreenOf({ isSignedIn: () => auth.isLoggedIn, closeMessages: close })
}
