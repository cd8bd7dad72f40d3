import type { ListingCard } from '@core/agent-profile/ListingCard'
import type { ListingDetails } from '@service/marketplace-bff/ListingsApi'

/** Makes nested fields optional, because some listings have no project, photos or Thai title. */
type DeepPartial<T> = T extends (infer Item)[]
  ? DeepPartial<Item>[]
  : T extends object
    ? { [K in keyof T]?: DeepPartial<T[K]> }
    : T

export const toListingCard = (details: DeepPartial<ListingDetails>): ListingCard => ({
  id: String(details.id ?? ''),
  name: details.title?.en || details.title?.th || '',
  fullAddress: details.location?.address?.formatted ?? '',
  price: { pretty: details.price?.formatted ?? '' },
  sizes: (details.unitDetails?.configuration ?? {}) as ListingCard['sizes'],
  typeText: details.project?.metaByType?.verified?.property?.subType?.text ?? '',
  // biome-ignore lint/suspicious/noTemplateCurlyInString: the service's placeholder for the size
  media: { cover: { V550: details.media?.cover?.[0]?.urlTemplate?.replace('${viewType}', 'V550') ?? '' } },
  urls: details.urls as ListingCard['urls']
})
