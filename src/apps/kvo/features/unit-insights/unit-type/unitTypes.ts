import { IntentType } from '../data/choices'
import type { ProjectMetaData, RentalMetaData, SalesMetaData } from '../data/records'
import type { ListGroup } from '../sections/mappings'

type MetaData = SalesMetaData | RentalMetaData | ProjectMetaData

export const isSalesMetaData = (metaData?: MetaData | null): metaData is SalesMetaData =>
  metaData != null && 'salesMetadataSG' in metaData
export const isRentalMetaData = (metaData?: MetaData | null): metaData is RentalMetaData =>
  metaData != null && 'rentalMetadataSG' in metaData

/** Returns the unit types sold in a project, by bedrooms and bathrooms. */
export function transformTsotToUnitTypeTicklist(metaData: MetaData): ListGroup[] {
  if (!isSalesMetaData(metaData)) return []
  const { bedBreakdown = [], bedrooms = [] } = metaData.salesMetadataSG.metadata
  if (bedBreakdown.length === 0) return bedrooms.map(count => ({ item: `${count} Bed` }))
  return bedBreakdown.flatMap(({ bed, bathrooms = [] }) => {
    const count = Number.parseInt(bed ?? '', 10)
    if (Number.isNaN(count)) return []
    const item = `All ${count}-Bed${count > 1 ? 's' : ''}`
    if (bathrooms.length === 0) return { item }
    return { item, sublist: bathrooms.map(baths => ({ item: `${count} Bed ${baths} Bath` })) }
  })
}

export const getFirstGroupWithSublist = (data: readonly ListGroup[]): ListGroup | undefined =>
  data.find(({ sublist }) => sublist?.length)

export function getDefaultBedBathSelection(
  intent: IntentType | undefined,
  metaData?: MetaData | null,
  data?: readonly ListGroup[] | null
): string[] {
  if (intent === IntentType.Sale && isSalesMetaData(metaData) && data) {
    const hasBedBreakdown = metaData.salesMetadataSG.metadata.bedBreakdown?.length
    const first = hasBedBreakdown ? getFirstGroupWithSublist(data)?.sublist?.[0] : undefined
    return first ? [first.item] : []
  }
  if (intent === IntentType.Rent && isRentalMetaData(metaData))
    return metaData.rentalMetadataSG.metadata.bedrooms?.slice(0, 1).map(String) ?? []
  return []
}
