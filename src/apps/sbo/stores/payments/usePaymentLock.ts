import { usePaymentLock as useCorePaymentLock } from '@core/payments/usePaymentLock'
import { isSignedIn } from './session'

const host = { isSignedIn, closeMessages: () => undefined }

/** Keeps the agent on the screen until the outcome of a payment is known: `hold(() => pay(order))`. */
export const usePaymentLock = () => useCorePaymentLock(host)
