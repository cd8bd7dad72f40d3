import { useApolloClient } from '@apollo/client/react'
import { useCallback, useState } from 'react'
import { apolloClientLogger } from '../../base/graphql/apolloClientLogger'
import { useNewest } from '../../base/requests/newest'
import { LEAD_COUNT_QUERY, type LeadCount } from './LEAD_COUNT_QUERY'

/** How many leads the agent has not read. */
export function useGetLeadCount() {
  const client = useApolloClient()
  const newest = useNewest()
  const [leadCount, setLeadCount] = useState<LeadCount>({ unread: 0 })

  const fetchLeadCount = useCallback(async () => {
    try {
      const { data } = await newest(client.query({ query: LEAD_COUNT_QUERY, fetchPolicy: 'no-cache' }))
      if (data?.leadCountV2) setLeadCount(data.leadCountV2)
    } catch (error) {
      apolloClientLogger({ key: 'fetchLeadCount', error })
    }
  }, [client, newest])

  return { leadCount, fetchLeadCount }
}
