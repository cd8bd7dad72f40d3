import { useApolloClient } from '@apollo/client/react'
import { useCallback, useState } from 'react'
import { apolloClientLogger } from '../../base/graphql/apolloClientLogger'
import { useLatestRequest } from '../../base/requests/latestRequest'
import { useFeatureToggle } from '../flags/useFeatureToggle'
import { UNREAD_COUNT_QUERY } from './UNREAD_COUNT_QUERY'

export function useGetUnreadNotificationsCount() {
  const client = useApolloClient()
  const isOn = useFeatureToggle().featureFlag?.enableMarketWatch
  const ifLatest = useLatestRequest()
  const [unreadNotificationsCount, setCount] = useState({ unread: 0 })

  const fetchUnreadNotificationsCount = useCallback(async () => {
    if (!isOn) return
    try {
      const query = { query: UNREAD_COUNT_QUERY, variables: { getCount: true }, fetchPolicy: 'no-cache' } as const
      const { data } = await ifLatest(client.query(query))
      const unread = data?.mwNotificationUnreadCount?.count
      if (typeof unread === 'number') setCount({ unread })
    } catch (error) {
      apolloClientLogger({ key: 'fetchUnreadNotificationsCount', error })
    }
  }, [client, isOn, ifLatest])

  return { unreadNotificationsCount, fetchUnreadNotificationsCount }
}
