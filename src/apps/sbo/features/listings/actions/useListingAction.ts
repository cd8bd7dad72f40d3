import { ApolloHelper } from '../../../base/errors/ApolloHelper'
import { translate } from '../../../base/texts/translate'
import type { Listing } from '../../../stores/listings/Listing'
import { type ListingsAction, useListingsManagement } from '../../../stores/listings-management/useListingsManagement'
import type { Order } from '../../../stores/payments/orders'
import { useHeldScreen } from '../../../stores/payments/useHeldScreen'
import { usePayments } from '../../../stores/payments/usePayments'
import { useAsk } from './useAsk'

export interface ActionRun {
  order: Order
  /** What is asked before it is done. Without it, the agent has confirmed already. */
  confirm?: { title: string; message?: string; button: string; cancel?: string; isDestructive?: boolean }
  /** What the app says of a success. Without it, `onSuccess` says it. */
  says?: ListingsAction
  /** For events. Gets the listing of the answer: after a copy, the new draft. */
  onSuccess?: (answered: Listing) => void
  /** Called once the agent is free to go, before the success is said: a screen may close itself. */
  onFree?: (answered: Listing) => void
  /** Gets what the service has refused. What it returns `true` for is not said again. */
  onRefused?: (error: unknown) => boolean
  /** The agent's subscription is over. */
  onExpired: () => void
}

/** The one road for whatever is done to a listing: it asks, sends, judges the answer and spreads the news. */
export function useListingAction() {
  const { pay } = usePayments()
  const { isHeld, hold, leadOn } = useHeldScreen()
  const ask = useAsk()
  const { setListingsAction, setListingActionId, setDisplayActionProgress } = useListingsManagement()

  async function send({ order, says, onSuccess, onFree, onRefused, onExpired }: ActionRun) {
    // What is said of the last action would be taken for the outcome of this one.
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
    /** Something is under way, and the agent stays. */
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
