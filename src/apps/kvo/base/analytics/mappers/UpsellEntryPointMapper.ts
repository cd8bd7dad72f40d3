import { BaseMapper, eventPayLoadOf, type MappedListing } from './BaseMapper'

interface Offer {
  /** "zephra" or "promoted-listing". */
  product: string
  eligible: boolean
  /** Why the product isn't offered. */
  errors?: readonly { code?: number | string; message?: string }[] | null
}

interface Upsell {
  data: readonly Offer[]
  listing: Pick<MappedListing, 'id' | 'typeCode'>
  /** Marks all products as ineligible, even if the service says otherwise. */
  invalidCase?: boolean
}

const nameOf = ({ product }: Offer) => (product === 'zephra' ? 'ZEPHRA' : 'PROMOTED LISTING')

/** Event properties for the upsell after a listing has been posted. */
export class UpsellEntryPointMapper extends BaseMapper {
  map({ data, listing, invalidCase = false }: Upsell) {
    const isOffered = ({ eligible }: Offer) => eligible && !invalidCase
    const reasonOf = (productName: string) => data.findLast(({ product }) => product === productName)?.errors?.[0]
    const zephra = reasonOf('zephra')
    const promotedListing = reasonOf('promoted-listing')
    const properties = {
      eligible_for_upsell: data.filter(isOffered).map(nameOf),
      ineligible_for_upsell: data.filter(offer => !isOffered(offer)).map(nameOf),
      reason_code_zephra: zephra?.code ?? null,
      reason_text_zephra: zephra?.message ?? null,
      reason_code_pl: promotedListing?.code ?? null,
      reason_text_pl: promotedListing?.message ?? null
    }
    return { ...eventPayLoadOf(properties), listingID: String(listing.id), listingType: listing.typeCode }
  }
}
