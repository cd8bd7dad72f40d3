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

interface SlotPaymentOptions {
  slotData: FeaturedAgentSlot
  tabKey: string
  /** Called with the reloaded slot after a failed payment. */
  onSlotReloaded: (slot: FeaturedAgentSlot) => void
  /** Called with the paid slot. If the agent has opened another screen, this waits until they return. */
  onPaid: (slot: FeaturedAgentSlot) => void
}

/** Pays for a slot while the global loader is visible, then reloads the slot. */
export function useSlotPayment({ slotData, tabKey, onSlotReloaded, onPaid }: SlotPaymentOptions) {
  const { appState, featuredAgent } = useStore()
  const { formatMessage } = useLocalize()
  const snackbar = useGlobalSnackbar()
  const showBookingError = useSlotBookingError()
  const { isLocked, runLocked, continueWhenReady } = usePaymentLock()
  const setLoaderVisible = (isLoading: boolean) => change(appState, { isLoading })

  /** Reloads the slot. Resolves to null or undefined if that fails. */
  const reloadSlot = async () => {
    // Show the loader again, because the store hides it after each response.
    setLoaderVisible(true)
    let reloadedSlot: FeaturedAgentSlot | null | undefined
    await featuredAgent.updateSlotData({ slotData, tabKey }, slot => {
      reloadedSlot = slot
    })
    return reloadedSlot
  }

  const handleSuccess = async (booked: FeaturedAgentSlot) => {
    const reloadedSlot = await bestEffort(reloadSlot())
    if (tabKey === FeaturedAgentTabKeys.NewLaunches) {
      featuredAgent.fetchNewLaunchData()
      change(featuredAgent, { loadedNewLaunchData: true })
    }
    if (!reloadedSlot) {
      const message = formatMessage({ id: 'listing-rank-modal.booked_not_read' })
      snackbar.show({ message, actionText: formatMessage({ id: 'common.ok' }) })
    }
    continueWhenReady(() => onPaid(reloadedSlot ?? booked))
  }

  const handleFailure = async (reason: string | undefined, code: Refusal['code']) => {
    showBookingError(reason, code)
    // Reload the slot, because its price may have changed, or another agent may have taken it.
    const reloadedSlot = await reloadSlot()
    if (reloadedSlot) continueWhenReady(() => onSlotReloaded(reloadedSlot))
  }

  const pay = async (send: Send) => {
    if (isLocked) return
    await runLocked(async () => {
      setLoaderVisible(true)
      try {
        await send(handleSuccess, handleFailure)
      } finally {
        setLoaderVisible(false)
      }
    })
  }
  return { pay, isPaying: isLocked }
}
