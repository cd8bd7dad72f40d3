import type { StorePath } from '../../store/paths'

/** The values that make up the kind of listing, which most conditions depend on. */
export const kindPaths: readonly StorePath[] = [
  'listing.data.isCommercial',
  'listing.data.typeCode',
  'listing.data.rentalType',
  'listing.data.property.typeGroup',
  'listing.data.property.typeCode'
]

export const categoryPaths: readonly StorePath[] = ['listing.data.isCommercial', 'referenceData']
export const referencePaths: readonly StorePath[] = ['referenceData']
