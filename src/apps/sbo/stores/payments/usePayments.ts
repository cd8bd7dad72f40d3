import { useApolloClient } from '@apollo/client/react'
import { useCallback, useEffect, useMemo, useState } from 'react'
import { createSharedState } from '../createSharedState'
import { useUser } from '../user/useUser'
import type { Order } from './orders'
import { type PaymentCalls, payForListing } from './payForListing'
import { beginSession } from './session'

function useListingPayments() {
  const client = useApolloClient()
  const agentId = useUser().user?.id
  const [paymentCount, setPaymentCount] = useState(0)
  useEffect(() => (agentId === undefined ? undefined : beginSession(agentId)), [agentId])

  const pay = useCallback(
    (order: Order, calls?: PaymentCalls) =>
      payForListing(client, order, calls).finally(() => setPaymentCount(count => count + 1)),
    [client]
  )
  return useMemo(() => ({ pay, paymentCount }), [pay, paymentCount])
}

/**
 * `pay` is the one way to spend credits on a listing. `paymentCount` grows whenever credits may have been taken: who
 * shows balances reads them again.
 */
export const [PaymentsProvider, usePayments] = createSharedState(
  useListingPayments,
  'usePayments must be used within a PaymentsProvider'
)
