import type { StorePath } from '../../store/paths'

/** The kind of listing, which most conditions depend on. */
export const kind: readonly StorePath[] = [
  'listing.data.isCommercial',
  'listing.data.typeCode',
  'listing.data.rentalType',
  'listing.data.property.typeGroup',
  'listing.data.property.typeCode'
]

export const category: readonly StorePath[] = ['listing.data.isCommercial', 'referenceData']
export const lists: readonly StorePath[] = ['referenceData']
