import { ApolloHelper } from '../../../base/errors/ApolloHelper'
import { translate } from '../../../base/texts/translate'
import type { Listing } from '../../../stores/listings/Listing'
import { type ListingsAction, useListingsManagement } from '../../../stores/listings-management/useListingsManagement'
import type { Order } from '../../../stores/payments/orders'
import { usePaymentLock } from '../../../stores/payments/usePaymentLock'
import { usePayments } from '../../../stores/payments/usePayments'
import { useSingleAlert } from './useSingleAlert'

export interface ActionRun {
  order: Order
  /** Confirmation dialog. Missing if the agent has already confirmed. */
  confirm?: { title: string; message?: string; button: string; cancel?: string; isDestructive?: boolean }
  /** Success message. Missing if the caller shows its own message. */
  successMessage?: ListingsAction
  /** Called after a success, for analytics. If the action copies a listing, `updated` is the new draft. */
  onSuccess?: (updated: Listing) => void
  /** Called before the success message, when the agent can leave the screen again. Can close the screen. */
  onScreenUnlocked?: (updated: Listing) => void
  /** Called if the service rejects the action. Returns true if this callback shows the error itself. */
  onRejected?: (error: unknown) => boolean
  /** Called if the agent's subscription has expired. */
  onExpired: () => void
}

/** Runs any action on a listing: confirms it, sends it and shows the result. */
export function useListingAction() {
  const { pay } = usePayments()
  const { isLocked, runLocked, continueWhenReady } = usePaymentLock()
  const showDialog = useSingleAlert()
  const { setListingsAction, setListingActionId, setDisplayActionProgress } = useListingsManagement()

  async function send({ order, successMessage, onSuccess, onScreenUnlocked, onRejected, onExpired }: ActionRun) {
    // Hide the message of the last action, which would look like the result of this one.
    setDisplayActionProgress(false)
    setListingActionId(null)
    await runLocked(() =>
      pay(order, {
        onSuccess(updated) {
          continueWhenReady(() => {
            onScreenUnlocked?.(updated)
            setListingActionId(updated.id)
            if (successMessage) setListingsAction(successMessage)
            if (successMessage) setDisplayActionProgress(true)
          })
          onSuccess?.(updated)
        },
        onExpired,
        onFailure(message, error) {
          continueWhenReady(() => {
            if (!error || !onRejected?.(error)) ApolloHelper.handleError(message)
          })
        }
      })
    )
  }

  return {
    /** Whether an action is running, and the agent has to stay on the screen. */
    isRunning: isLocked,
    run(action: ActionRun) {
      const { confirm } = action
      if (!confirm) return void send(action)
      const style = confirm.isDestructive ? 'destructive' : 'default'
      showDialog(confirm.title, confirm.message ?? '', [
        { text: confirm.button, style, onPress: () => void send(action) },
        { text: confirm.cancel ?? translate('cancel'), style: 'cancel' }
      ])
    }
  }
}
