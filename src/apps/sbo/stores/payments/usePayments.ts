import { useApolloClient } from '@apollo/client/react'
import { useEffect, useMemo } from 'react'
import { createSharedState } from '../createSharedState'
import { useUser } from '../user/useUser'
import type { Order } from './orders'
import { type PaymentCalls, payForListing } from './payForListing'
import { beginSession } from './session'

function useListingPayments() {
  const client = useApolloClient()
  const agentId = useUser().user?.id
  useEffect(() => (agentId === undefined ? undefined : beginSession(agentId)), [agentId])

  return useMemo(() => ({ pay: (order: Order, calls?: PaymentCalls) => payForListing(client, order, calls) }), [client])
}

/** `pay` is the one way to spend credits on a listing. */
export const [PaymentsProvider, usePayments] = createSharedState(
  useListingPayments,
  'usePayments must be used within a PaymentsProvider'
)
