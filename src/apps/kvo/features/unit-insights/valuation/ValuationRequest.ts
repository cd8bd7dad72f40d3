import type { SalesTransaction } from '../data/records'
import type { UnitInsightsData } from '../data/UnitInsightsData'
import { type ValuationEstimateRequestType, ValuationEstimateValuationType } from './choices'
import type { ValuationUnitEstimateRequest } from './ValuationUnitEstimateService'
import { ValuationUnitEstimateService } from './ValuationUnitEstimateService'

/** Details of the home or project for which a page requests a price estimate. */
export interface ValuationRequest {
  requestType: ValuationEstimateRequestType
  postcode?: string
  projectName?: string
  tenure_type?: string
  /** "HDB", "CONDO", "APT" or "LANDED". */
  propertyType?: string
  projectId?: string
  bedrooms?: number | string
  bathrooms?: number | string
  floorNum?: number | string
  /** Last part of the unit number, such as "06" in "#15-06". Only used for condominiums. */
  unitNum?: number | string
  building_num?: number | string
}

/** Removes empty values. */
export function normalized(request: ValuationRequest) {
  const { requestType, postcode, projectName, tenure_type, propertyType, projectId, bedrooms, bathrooms } = request
  return {
    requestType,
    postcode,
    projectName: projectName || undefined,
    tenure_type: tenure_type || undefined,
    propertyType,
    valuationType: ValuationEstimateValuationType.Psf,
    projectId,
    bedrooms,
    bathrooms: Number(bathrooms) > 0 ? bathrooms : undefined,
    floorNum: request.floorNum || undefined,
    unitNum: request.unitNum || undefined,
    building_num: request.building_num || undefined
  }
}

function positive(count?: number | string) {
  const number = Number.parseInt(String(count), 10)
  return number > 0 ? number : undefined
}

/** Collects a unit's details from its last sale, the agent's selection and the project. */
export function extractEnhancedUnitDetails(
  request: ValuationRequest,
  { tsotData, unitDetails: unit, projectDetails: project }: UnitInsightsData,
  tenure?: string
): Partial<ValuationUnitEstimateRequest> {
  const sale: Partial<SalesTransaction> = tsotData?.salesTransactionsSG.edges[0]?.node ?? {}
  const rooms = { num_of_bedrooms: positive(sale.bedrooms) ?? positive(request.bedrooms) }
  const shared = {
    ...rooms,
    building_num: request.building_num ?? sale.buildingNumber ?? unit?.block,
    tenure_type: ValuationUnitEstimateService.mapTenureType(tenure)
  }
  const floor_num = request.floorNum ?? sale.floor ?? unit?.floor ?? sale.storey ?? unit?.storey
  const project_name = project?.name ?? sale.projectName
  const details = {
    HDB: {
      ...shared,
      flat_type: sale.flatTypeName ?? unit?.flatTypeName,
      floor_num: request.floorNum ?? sale.storey ?? sale.floor ?? unit?.storey ?? unit?.floor,
      project_name: project?.name ?? sale.hdbEstateName ?? sale.projectName
    },
    CONDO: {
      ...shared,
      floor_num,
      unit_num: request.unitNum ?? sale.stack ?? unit?.stack ?? sale.units,
      project_name
    },
    LANDED: { ...shared, floor_num, project_name }
  }
  const kind = request.propertyType?.toUpperCase()
  const found: object = details[(kind === 'APT' ? 'CONDO' : kind) as keyof typeof details] ?? rooms
  return Object.fromEntries(Object.entries(found).filter(([, value]) => value !== undefined && value !== ''))
}
