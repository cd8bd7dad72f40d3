import type { ListingPayload } from '@service/wrapper-listings/Listing'
import type { Listing, Project } from './types'

/** Returns the required fields of a sample listing, apart from its price and sizes. */
export function sampleAnswers({ country, group, typeCode }: Project, type: Listing['type']): ListingPayload {
  const isRent = type === 'RENT'
  const isHome = group !== 'C'
  return {
    ...(isRent && { lease: { code: '1YR', text: '1 year' } }),
    project: { type: 'verified', metaByType: { verified: { property: { unitType: 'INTER' } } } },
    unitDetails: {
      isAvailableNow: true,
      ...(isHome && isRent && { rentalType: 'ENTIRE' }),
      ...(!isHome && country !== 'th' && { condition: 'FITTED' }),
      ...(country === 'my' && { titleType: { code: group === 'L' ? 'I' : 'S' } }),
      ...(typeCode === 'HDB' && { hdbTypeCode: '4R' }),
      ...(typeCode === 'HDB' && !isRent && { sellerResidency: 'SC', quotaEthnic: false })
    }
  }
}
