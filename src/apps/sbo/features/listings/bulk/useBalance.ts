import { useApolloClient } from '@apollo/client/react'
import { useState } from 'react'
import { VerifyAccountExpired } from '../../../base/errors/VerifyAccountExpired'
import { useLatestRequest } from '../../../base/requests/latestRequest'
import { filterCreditBalance } from '../../../stores/credits/filterCreditBalance'
import { INVENTORY_QUERY, PACKAGE_VERSIONS } from '../../../stores/credits/INVENTORY_QUERY'
import { useUser } from '../../../stores/user/useUser'
import { ListingActionTexts } from './ListingActionTexts'

/** Loads the agent's balance of the credits that a bulk action costs. */
export function useBalance(onExpired: () => void) {
  const client = useApolloClient()
  const ifLatest = useLatestRequest()
  const isCreditFlattening = useUser().user?.featureToggle?.isCreditFlattening
  /** Null while loading, undefined if the balance can't be loaded. */
  const [balance, setBalance] = useState<number | null>()

  /** Loads the balance for an action. With `isRefresh`, the last known balance stays until the new one has loaded. */
  async function refetchInventoryQuery(bulkActionCode: number, isRefresh = false) {
    const type = ListingActionTexts.getBulkActionBalance(bulkActionCode, isCreditFlattening)
    ifLatest.discard()
    if (!isRefresh) setBalance(null)
    if (!type) return
    try {
      const variables = { ...PACKAGE_VERSIONS, skipSpecialist: true }
      const { data } = await ifLatest(client.query({ query: INVENTORY_QUERY, variables, fetchPolicy: 'no-cache' }))
      setBalance(filterCreditBalance(data?.inventory, type))
    } catch (error) {
      setBalance(known => known ?? undefined)
      if (VerifyAccountExpired(error)) onExpired()
    }
  }
  return { balance, refetchInventoryQuery }
}
