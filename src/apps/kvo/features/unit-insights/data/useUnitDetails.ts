import { useStore } from '../../../stores/StoreProvider'
import { getFallbackImage } from './getFallbackImage'
import type { SalesTransaction } from './records'
import { primaryAddressOf } from './useProjectDetails'

/** Returns the details of the selected unit and its last sale. The component has to be an observer. */
export function useUnitDetails() {
  const { tsotData, unitDetails, projectDetails, pastTransactions, unitAreaSqft } = useStore().unitInsightsData
  const sale: Partial<SalesTransaction> = tsotData?.salesTransactionsSG.edges[0]?.node ?? {}
  const address = primaryAddressOf(projectDetails)
  const trend = pastTransactions?.overallAggregation.trend?.monthlyTrend ?? []
  return {
    psf: sale.psf,
    transactedPrice: sale.transactedPrice,
    projectName: projectDetails?.name,
    /** Misleading names: `storey` is the street, and `street` is the house number. */
    unitAddress: {
      storey: address?.street_name ?? '',
      street: address?.street_no ?? '',
      pincode: String(address?.postal_code ?? '')
    },
    unitThumbnail: projectDetails?.media?.photos?.[0]?.V550 ?? '',
    propertyIdOssel: sale.propertyIdOssel,
    block: unitDetails?.block,
    floor: unitDetails?.floor,
    stack: unitDetails?.stack,
    flatTypeName: unitDetails?.flatTypeName,
    bedrooms: sale.bedrooms,
    bathrooms: sale.bathrooms,
    areaSqft: unitAreaSqft,
    tenureType: sale.tenureType,
    tenureYears: sale.tenureYears,
    ssdMopDate: sale.ssdMopDate,
    ssdStatus: sale.ssdStatus,
    contractDate: sale.contractDate,
    projectCompletionDate: projectDetails?.timeline?.completion_date,
    pointOfInterest: address?.pointOfInterest ?? [],
    projectTrend: trend.map(({ month, year, psf }) => ({ month, year, psf: psf?.median ?? 0 })),
    neighborhood: address?.administrative_levels?.level2?.name ?? '',
    projectFacilities: projectDetails?.facilities?.map(({ name }) => name) ?? [],
    streetName: sale.streetName,
    storey: unitDetails?.storey,
    buildingNumber: sale.buildingNumber,
    propertyGroupType: sale.propertyGroupType,
    planningRegion: sale.planningRegion,
    planningArea: sale.planningArea,
    location: projectDetails?.location,
    districtCode: sale.districtCode,
    propertyTypeCode: projectDetails?.property_type_code,
    propertyTypeGroup: projectDetails?.property_type_group,
    isInvalidUnit: !sale.bedrooms || !unitAreaSqft,
    propertyTypeEnum: sale.propertyTypeEnum,
    unitFallbackImage: getFallbackImage(projectDetails?.property_type_group)
  }
}
