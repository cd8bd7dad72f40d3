import type { ManagedListing } from '@service/bff/ManagedListing'
import { useEffect, useState } from 'react'
import { COUNTRY } from '../../../../base/constants/build'
import { SortOrder, SortParam } from '../../../../base/constants/sorting'
import { NetworkService } from '../../../../base/network/NetworkService'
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

type Sent<T> = { [K in keyof T]?: T[K] | null }

/** The previews come from the same lists as the listings screen, but hold more sizes of a picture. */
type Previewed = Sent<Omit<ManagedListing, 'id' | 'sizes' | 'media'>> & {
  id: number
  typeText?: string | null
  sizes?: { bedrooms?: { value: number } | null; floorArea?: { text: string } | { text: string }[] | null } | null
  media?: { cover?: { V150?: string; url?: string } | null } | null
}

const previewOf = (listing: Previewed, locale: 'en' | 'th'): ListingPreviewItem => {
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

/** The agent's newest listings under a filter. */
export function useListingManagementPreview(filter: ListingTypeFilter) {
  const { appState, auth } = useStore()
  const [listings, setListings] = useState<ListingPreviewItem[]>([])
  const [isLoading, setLoading] = useState(false)
  const agentId = auth.data?.user.agentId
  const { locale } = appState

  useEffect(() => {
    const status = previewedStatus[filter]
    setLoading(false)
    if (!status) return setListings([])
    if (!agentId) return
    // The agent may choose another filter before the answer is there.
    let isWanted = true
    const show = (found: ListingPreviewItem[]) => {
      if (!isWanted) return
      setListings(found)
      setLoading(false)
    }
    setListings([])
    setLoading(true)
    const data = {
      agent_id: agentId,
      region: COUNTRY,
      locale,
      status_code: status,
      sort: SortParam.StartDate,
      order: SortOrder.Descending,
      page: 1,
      limit: 2
    }
    NetworkService.get<{ listings?: Previewed[] | null } | null>(LISTING_MANAGEMENT_ENDPOINT, { data })
      .then(answer => show((answer?.listings ?? []).map(listing => previewOf(listing, locale))))
      .catch(() => show([]))
    return () => {
      isWanted = false
    }
  }, [filter, agentId, locale])

  return { listings, isLoading }
}
