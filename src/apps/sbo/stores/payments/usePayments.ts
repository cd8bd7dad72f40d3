import { useApolloClient } from '@apollo/client/react'
import { useEffect, useMemo } from 'react'
import { createSharedState } from '../createSharedState'
import { useListingsManagement } from '../listings-management/useListingsManagement'
import { useUser } from '../user/useUser'
import type { Order } from './orders'
import { type PaymentCallbacks, payForListing } from './payForListing'
import { beginSession } from './session'

function useListingPayments() {
  const client = useApolloClient()
  const agentId = useUser().user?.id
  useEffect(() => (agentId === undefined ? undefined : beginSession(agentId)), [agentId])

  const { setUpdateListingDetail, reloadListingsLater } = useListingsManagement()
  return useMemo(() => {
    let running = 0
    return {
      async pay(order: Order, callbacks?: PaymentCallbacks) {
        running += 1
        try {
          const outcome = await payForListing(client, order, callbacks)
          if (outcome === undefined) reloadListingsLater()
          return outcome
        } finally {
          running -= 1
          // Reload the listings even after a failure, because they may have changed meanwhile.
          if (running === 0) setUpdateListingDetail()
        }
      }
    }
  }, [client, setUpdateListingDetail, reloadListingsLater])
}

/**
 * Provides `pay`, the only way to spend credits on a listing. After every outcome, `pay` notifies the screens that use
 * `useListingsChanged`.
 */
export const [PaymentsProvider, usePayments] = createSharedState(
  useListingPayments,
  'usePayments must be used within a PaymentsProvider'
)
