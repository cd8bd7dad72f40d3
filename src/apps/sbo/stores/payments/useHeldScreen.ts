import { useHeldScreen as useHeld } from '@core/payments/useHeldScreen'
import { isSignedIn } from './session'

const host = { isSignedIn, closeMessages: () => undefined }

/** Keeps the agent on the screen until the outcome of a payment is known: `hold(() => pay(order))`. */
export const useHeldScreen = () => useHeld(host)
