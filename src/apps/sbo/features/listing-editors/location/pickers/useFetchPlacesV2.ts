import { useApolloClient } from '@apollo/client/react'
import { useEffect, useMemo, useState } from 'react'
import { apolloClientLogger } from '../../../../base/graphql/apolloClientLogger'
import { debounce } from '../../../../base/requests/debounce'
import { useLatestRequest } from '../../../../base/requests/latestRequest'
import type { Place } from '../../../../stores/places/Suggestion'
import { PLACES_V2_QUERY, type PlacesVariables } from '../../listing/placeQueries'

/** Debounce delay of the search, in ms. */
const SEARCH_DELAY = 300

type Search = { [Name in keyof PlacesVariables]: PlacesVariables[Name] | null }

interface FetchStatus {
  loading: boolean
  loaded: boolean
  /** Error of the last request. */
  error: unknown
}

/** Loads places at one level of the hierarchy, such as cities. Reloads them whenever the search changes. */
export function useFetchPlacesV2({ limit = 100, ...search }: Search) {
  const client = useApolloClient()
  const ifLatest = useLatestRequest()
  const [fetchStatus, setFetchStatus] = useState<FetchStatus>({ loading: false, loaded: false, error: null })
  const [placesData, setPlacesData] = useState<readonly Place[]>([])

  const { send, sendLater } = useMemo(() => {
    async function send(searchKey: string) {
      setFetchStatus({ loading: true, loaded: false, error: null })
      try {
        const variables: PlacesVariables = JSON.parse(searchKey)
        const { data } = await ifLatest(client.query({ query: PLACES_V2_QUERY, variables, fetchPolicy: 'no-cache' }))
        setPlacesData(data?.placesV2?.data ?? [])
        setFetchStatus({ loading: false, loaded: true, error: null })
      } catch (error) {
        apolloClientLogger({ key: 'PlacesV2 debounceQuery', error })
        setFetchStatus({ loading: false, loaded: true, error })
      }
    }
    return { send, sendLater: debounce((searchKey: string) => void send(searchKey), SEARCH_DELAY) }
  }, [client, ifLatest])

  const searchKey = JSON.stringify(
    Object.fromEntries(Object.entries({ limit, ...search }).filter(([, value]) => value))
  )
  useEffect(() => sendLater(searchKey), [sendLater, searchKey])
  useEffect(() => sendLater.cancel, [sendLater])

  return { fetchStatus, placesData, retry: () => void send(searchKey) }
}
