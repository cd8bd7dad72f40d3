import { bestEffort } from '@core/network/bestEffort'
import type { Refusal } from '@core/payments/faults'
import { useGlobalSnackbar } from '../../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { usePaymentLock } from '../../../kit/hooks/usePaymentLock'
import { useSlotBookingError } from '../../../kit/hooks/useSlotBookingError'
import { change } from '../../../stores/change'
import type { FeaturedAgentSlot } from '../../../stores/featured-agent/FeaturedAgentSlot'
import { FeaturedAgentTabKeys } from '../../../stores/featured-agent/keys'
import { useStore } from '../../../stores/StoreProvider'

type Send = (
  onSuccess: (booked: FeaturedAgentSlot) => Promise<void>,
  onFailure: (reason: string | undefined, code: Refusal['code']) => Promise<void>
) => Promise<unknown>

interface Paid {
  slotData: FeaturedAgentSlot
  tabKey: string
  /** Called with the reloaded slot after a failed payment. */
  onSlotRead: (slot: FeaturedAgentSlot) => void
  /** Called with the paid slot once nothing covers the screen any more. */
  onPaid: (slot: FeaturedAgentSlot) => void
}

/** Pays for a slot under the global loader, then reloads the slot. */
export function useSlotPayment({ slotData, tabKey, onSlotRead, onPaid }: Paid) {
  const { appState, featuredAgent } = useStore()
  const { formatMessage } = useLocalize()
  const snackbar = useGlobalSnackbar()
  const tellRefusal = useSlotBookingError()
  const { isHeld, hold, leadOn } = usePaymentLock()
  const cover = (isLoading: boolean) => change(appState, { isLoading })

  /** Reloads the slot. Resolves to null or undefined if that fails. */
  const reread = async () => {
    // The store has hidden the loader after its response.
    cover(true)
    let fresh: FeaturedAgentSlot | null | undefined
    await featuredAgent.updateSlotData({ slotData, tabKey }, slot => {
      fresh = slot
    })
    return fresh
  }

  const handleSuccess = async (booked: FeaturedAgentSlot) => {
    const fresh = await bestEffort(reread())
    if (tabKey === FeaturedAgentTabKeys.NewLaunches) {
      featuredAgent.fetchNewLaunchData()
      change(featuredAgent, { loadedNewLaunchData: true })
    }
    if (!fresh) {
      const message = formatMessage({ id: 'listing-rank-modal.booked_not_read' })
      snackbar.show({ message, actionText: formatMessage({ id: 'common.ok' }) })
    }
    leadOn(() => onPaid(fresh ?? booked))
  }

  const handleFailure = async (reason: string | undefined, code: Refusal['code']) => {
    tellRefusal(reason, code)
    // The price may have changed, or another agent may have taken the slot.
    const fresh = await reread()
    if (fresh) leadOn(() => onSlotRead(fresh))
  }

  const pay = async (send: Send) => {
    if (isHeld) return
    await hold(async () => {
      cover(true)
      try {
        await send(handleSuccess, handleFailure)
      } finally {
        cover(false)
      }
    })
  }
  return { pay, isPaying: isHeld }
}
