import { useApolloClient } from '@apollo/client/react'
import { useWhenOnline } from '@platform/network/useWhenOnline'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useCallback, useEffect, useState } from 'react'
import { VerifyAccountExpired } from '../../../base/errors/VerifyAccountExpired'
import { toClientError } from '../../../base/graphql/ClientError'
import { useLatestRequest } from '../../../base/requests/latestRequest'
import { useOnAppReturn } from '../../../base/requests/useOnAppReturn'
import type { ScreenData } from '../../../base/requests/useScreenData'
import { LISTING_QUERY } from '../../../stores/listings/LISTING_QUERY'
import type { Listing } from '../../../stores/listings/Listing'
import { CROSS_LISTING_QUERY, STATUS_DATE_QUERY, tryReadSeparately } from '../../../stores/listings/tryReadSeparately'
import { useListingsChanged } from '../../../stores/listings-management/useListingsChanged'

const notFound = { graphQLErrors: [{ statusCode: 404, errors: ['LISTING_NOT_FOUND'] }] }
const isDeleted = (error: unknown) =>
  toClientError(error).graphQLErrors?.[0]?.errors?.includes('LISTING_NOT_FOUND') === true

/** Loads a listing, and reloads it after every change to listings. */
export function useListing(listingId: string): ScreenData<Listing> {
  const client = useApolloClient()
  const ifLatest = useLatestRequest()
  const [state, setState] = useState<Omit<ScreenData<Listing>, 'reload'>>({ isLoading: true })

  const reload = useCallback(async () => {
    setState(({ data }) => ({ data, isLoading: true }))
    try {
      const variables = { id: listingId }
      const [{ data }, ...separateFields] = await ifLatest(
        Promise.all([
          client.query({ query: LISTING_QUERY, variables, fetchPolicy: 'no-cache' }),
          tryReadSeparately(client, STATUS_DATE_QUERY, listingId),
          tryReadSeparately(client, CROSS_LISTING_QUERY, listingId)
        ])
      )
      const listing = data?.listing && Object.assign({ ...data.listing }, ...separateFields)
      if (!listing) return setState({ error: notFound, isLoading: false })
      // Keep the previous values of fields whose separate queries have failed this time.
      setState(({ data: before }) => ({
        data: before?.id === listing.id ? { ...before, ...listing } : listing,
        isLoading: false
      }))
    } catch (error) {
      // Only remove the old data if the subscription has expired or the listing was deleted.
      const isUnavailable = VerifyAccountExpired(error) || isDeleted(error)
      setState(({ data }) => ({ data: isUnavailable ? undefined : data, error, isLoading: false }))
    }
  }, [client, listingId, ifLatest])
  useEffect(() => void reload(), [reload])
  useListingsChanged(() => void reload())
  useOnAppReturn(reload)

  const recover = useEffectEvent(() => {
    if (state.error && !state.isLoading) void reload()
  })
  useWhenOnline(recover)
  return { ...state, reload }
}
