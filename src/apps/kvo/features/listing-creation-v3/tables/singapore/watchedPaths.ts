import type { StorePath } from '../../store/paths'

/** Paths of the values that define the kind of listing. Most conditions depend on them. */
export const kindPaths: readonly StorePath[] = [
  'listing.data.isCommercial',
  'listing.data.typeCode',
  'listing.data.rentalType',
  'listing.data.property.typeGroup',
  'listing.data.property.typeCode'
]

export const categoryPaths: readonly StorePath[] = ['listing.data.isCommercial', 'referenceData']
export const referencePaths: readonly StorePath[] = ['referenceData']
