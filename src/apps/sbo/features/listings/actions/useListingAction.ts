import { ApolloHelper } from '../../../base/errors/ApolloHelper'
import { translate } from '../../../base/texts/translate'
import type { Listing } from '../../../stores/listings/Listing'
import { type ListingsAction, useListingsManagement } from '../../../stores/listings-management/useListingsManagement'
import type { Order } from '../../../stores/payments/orders'
import { usePaymentLock } from '../../../stores/payments/usePaymentLock'
import { usePayments } from '../../../stores/payments/usePayments'
import { useAsk } from './useAsk'

export interface ActionRun {
  order: Order
  /** Confirmation dialog. Missing if the agent has already confirmed. */
  confirm?: { title: string; message?: string; button: string; cancel?: string; isDestructive?: boolean }
  /** Success message. Missing if the caller shows one. */
  says?: ListingsAction
  /** Tracks the success. Receives the listing from the response, which is the new draft after a copy. */
  onSuccess?: (answered: Listing) => void
  /** Called before the success message, once the agent may leave the screen. The screen can then close itself. */
  onFree?: (answered: Listing) => void
  /** Receives an error of the service. Returns true if it shows the error itself. */
  onRefused?: (error: unknown) => boolean
  /** Called if the agent's subscription has expired. */
  onExpired: () => void
}

/** Runs any action on a listing: confirms it, sends it and shows the result. */
export function useListingAction() {
  const { pay } = usePayments()
  const { isHeld, hold, leadOn } = usePaymentLock()
  const ask = useAsk()
  const { setListingsAction, setListingActionId, setDisplayActionProgress } = useListingsManagement()

  async function send({ order, says, onSuccess, onFree, onRefused, onExpired }: ActionRun) {
    // Hide the message of the last action, which would look like the result of this one.
    setDisplayActionProgress(false)
    setListingActionId(null)
    await hold(() =>
      pay(order, {
        onSuccess(answered) {
          leadOn(() => {
            onFree?.(answered)
            setListingActionId(answered.id)
            if (says) setListingsAction(says)
            if (says) setDisplayActionProgress(true)
          })
          onSuccess?.(answered)
        },
        onExpired,
        onFailure(message, error) {
          leadOn(() => {
            if (!error || !onRefused?.(error)) ApolloHelper.handleError(message)
          })
        }
      })
    )
  }

  return {
    /** Whether an action is running, and the agent has to stay on the screen. */
    isRunning: isHeld,
    run(action: ActionRun) {
      const { confirm } = action
      if (!confirm) return void send(action)
      const style = confirm.isDestructive ? 'destructive' : 'default'
      ask(confirm.title, confirm.message ?? '', [
        { text: confirm.button, style, onPress: () => void send(action) },
        { text: confirm.cancel ?? translate('cancel'), style: 'cancel' }
      ])
    }
  }
}
