import type { UnifiedListing } from '@service/bff/UnifiedListing'
import { areaUnits, listingTypes } from '../data/tables/references'
import type { Listing, LocalText } from '../data/types'
import type { World } from '../data/World'
import { urlsOf } from '../profiles/listingCard'
import { coverTemplates } from './media'
import { formatAddress, formatPrice } from './texts'

/** Converts a listing to the format that buyers' apps receive, in the buyer's language. */
export function unifiedListing(world: World, listing: Listing, locale: string): UnifiedListing {
  const isThai = locale === 'th'
  const text = ({ en, th }: LocalText) => (isThai && th) || en
  const project = world.projects.get(listing.projectId)!
  const [, unit, thaiUnit] = areaUnits[listing.country].floorareaUnits[0]!
  const [, type = '', thaiType] = listingTypes[listing.country].find(([code]) => code === listing.type) ?? []
  const mobile = urlsOf(world, listing).listing.mobile
  return {
    id: listing.id,
    title: { en: listing.title.en, ...(listing.title.th && { th: listing.title.th }) },
    headlines: listing.details?.headlines?.map(each => ({ text: each.text, locale: each.locale })),
    media: { cover: coverTemplates(world, listing) },
    location: { address: { formatted: formatAddress(world, listing, isThai) } },
    unitDetails: {
      configuration: { bedrooms: { value: listing.bedrooms }, bathrooms: { value: listing.bathrooms } },
      dimensions: {
        floor: {
          size: listing.floorArea
            ? [{ formatted: `${listing.floorArea.toLocaleString('en')} ${text({ en: unit, th: thaiUnit })}` }]
            : []
        }
      }
    },
    project: { metaByType: { verified: { property: { type: { text: text(project.typeName) } } } } },
    listingType: { text: text({ en: type, th: thaiType }) },
    price: { formatted: formatPrice(listing, isThai), min: listing.price },
    dates: listing.firstPosted
      ? { firstPosted: { timestamp: Math.floor(Date.parse(listing.firstPosted) / 1000) } }
      : undefined,
    urls: { listing: { desktopByLocales: { [locale]: mobile }, mobile } }
  }
}
