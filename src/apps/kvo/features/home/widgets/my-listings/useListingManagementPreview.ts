import { networkState } from '@platform/network/networkState'
import { useFocusEffect } from '@react-navigation/native'
import type { ManagedListing } from '@service/bff/ManagedListing'
import { reaction } from 'mobx'
import { useCallback, useState } from 'react'
import { COUNTRY } from '../../../../base/constants/build'
import { SortOrder, SortParam } from '../../../../base/constants/sorting'
import { useValue } from '../../../../base/hooks/useValue'
import { NetworkService } from '../../../../base/network/NetworkService'
import { discardResponses, runRequest } from '../../../../base/network/runRequest'
import { useStore } from '../../../../stores/StoreProvider'
import { type ListingTypeFilter, previewedStatus } from './filters'

export const LISTING_MANAGEMENT_ENDPOINT = '/listingManagement'

export interface ListingPreviewItem {
  id: number
  headline: string
  typeText?: string
  propertyTypeText: string
  bedrooms?: number
  floorArea?: string
  price: string
  thumbnailUrl?: string
}

type Nullable<T> = { [K in keyof T]?: T[K] | null }

/** A listing as on the listings screen, but with more image sizes. */
type PreviewRecord = Nullable<Omit<ManagedListing, 'id' | 'sizes' | 'media'>> & {
  id: number
  typeText?: string | null
  sizes?: { bedrooms?: { value: number } | null; floorArea?: { text: string } | { text: string }[] | null } | null
  media?: { cover?: { V150?: string; url?: string } | null } | null
}

const previewOf = (listing: PreviewRecord, locale: 'en' | 'th'): ListingPreviewItem => {
  const { id, titles, localizedTitle, typeText, property, sizes, price, media } = listing
  return {
    id,
    headline: titles?.[locale] || localizedTitle || '',
    typeText: typeText ?? undefined,
    propertyTypeText: property?.typeText ?? '',
    bedrooms: sizes?.bedrooms?.value,
    floorArea: [sizes?.floorArea ?? []].flat()[0]?.text,
    price: price?.pretty ?? '',
    thumbnailUrl: media?.cover?.V150 ?? media?.cover?.url
  }
}

/** Loads the newest listings for a filter. Reloads them with the dashboard, and when the agent returns to it. */
export function useListingManagementPreview(filter: ListingTypeFilter) {
  const { appState, auth, dashboard } = useStore()
  const [preview, setPreview] = useState<{ requestKey: string; listings: ListingPreviewItem[] }>()
  const store = useValue({})
  const agentId = auth.data?.user.agentId
  const { locale } = appState
  const status = previewedStatus[filter]
  const requestKey = status && agentId ? [status, agentId, locale].join(' ') : undefined

  useFocusEffect(
    useCallback(() => {
      if (!requestKey) return
      let hasFailed = false
      const load = () =>
        runRequest({
          target: [store, 'listings'],
          send: () =>
            NetworkService.get<{ listings?: PreviewRecord[] | null } | null>(LISTING_MANAGEMENT_ENDPOINT, {
              data: {
                agent_id: agentId,
                region: COUNTRY,
                locale,
                status_code: status,
                sort: SortParam.StartDate,
                order: SortOrder.Descending,
                page: 1,
                limit: 2
              }
            }),
          write: response => {
            hasFailed = false
            setPreview({ requestKey, listings: (response?.listings ?? []).map(listing => previewOf(listing, locale)) })
          },
          writeFailure: () => {
            hasFailed = true
            setPreview(previous => (previous?.requestKey === requestKey ? previous : { requestKey, listings: [] }))
          }
        })
      void load()
      const stops = [
        reaction(
          () => dashboard.kept,
          () => void load()
        ),
        networkState.observe(({ isConnected }) => void (isConnected && hasFailed && load()))
      ]
      return () => {
        for (const stop of stops) stop()
        discardResponses(store)
      }
    }, [requestKey, store, agentId, locale, status, dashboard])
  )

  const isKnown = preview?.requestKey === requestKey
  return { listings: (isKnown && preview?.listings) || [], isLoading: requestKey !== undefined && !isKnown }
}
