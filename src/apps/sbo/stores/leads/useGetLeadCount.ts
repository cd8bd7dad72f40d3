import { useApolloClient } from '@apollo/client/react'
import { useCallback, useState } from 'react'
import { apolloClientLogger } from '../../base/graphql/apolloClientLogger'
import { useLatestRequest } from '../../base/requests/latestRequest'
import { LEAD_COUNT_QUERY, type LeadCount } from './LEAD_COUNT_QUERY'

/** Loads the number of unread leads. */
export function useGetLeadCount() {
  const client = useApolloClient()
  const ifLatest = useLatestRequest()
  const [leadCount, setLeadCount] = useState<LeadCount>({ unread: 0 })

  /**
   * Loads the number of leads. Resolves to undefined after a failure. Outdated responses still resolve, but don't
   * change the state.
   */
  const fetchLeadCount = useCallback((): Promise<number | undefined> => {
    const count = client
      .query({ query: LEAD_COUNT_QUERY, fetchPolicy: 'no-cache' })
      .then(({ data }) => data?.leadCountV2)
    ifLatest(count).then(
      response => response && setLeadCount(response),
      error => apolloClientLogger({ key: 'fetchLeadCount', error })
    )
    return count.then(
      response => response?.unread ?? undefined,
      () => undefined
    )
  }, [client, ifLatest])

  return { leadCount, fetchLeadCount }
}
