import { agentInsightsUrl } from '../../../base/addresses/serviceUrls'
import { COUNTRY, type Locale } from '../../../base/constants/build'
import { NetworkService } from '../../../base/network/NetworkService'
import type { UnitValuationEstimate, UnitValuationResponse } from '../data/records'

export interface ValuationUnitEstimateRequest {
  postcode?: string
  /** Address as a single text, for homes without a postal code. */
  unstructured_address?: string
  property_area_sqft?: number
  property_type?: string
  property_type_group?: string
  projectId?: string
  num_of_bedrooms?: number
  floor_num?: string | number
  flat_type?: string
  tenure_type?: string
  project_name?: string
  unit_num?: string | number
  building_num?: string | number
  /** Number of sales on which to base the estimate. */
  num_comparables?: number
  is_batch?: boolean
}

export const ValuationUnitEstimateService = {
  async getValuationUnitEstimate(
    request: ValuationUnitEstimateRequest,
    locale: Locale
  ): Promise<UnitValuationResponse> {
    try {
      this.validateValuationUnitEstimateRequest(request)
      const data = this.buildValuationUnitEstimateRequestData(request)
      const base = agentInsightsUrl(locale)
      if (!base) throw new Error('PROXY_PRICE_URL configuration is missing or invalid')
      return await NetworkService.post<UnitValuationResponse>(
        `/valuation-unit-estimate?region=${COUNTRY}&locale=${locale}`,
        { data },
        null,
        base,
        'v1'
      )
    } catch (error) {
      const message = (error as Error | undefined)?.message || 'Unknown error occurred'
      throw new Error(`Proxy Price V4 API Error: ${message}`, { cause: error })
    }
  },

  validateValuationUnitEstimateRequest(request: ValuationUnitEstimateRequest): void {
    const { postcode, unstructured_address, property_area_sqft, property_type } = request
    if (!postcode && !unstructured_address) throw new Error('Either postcode or unstructured_address is required')
    if (!(Number(property_area_sqft) > 0)) throw new Error('property_area_sqft must be a positive number')
    if (!property_type) throw new Error('property_type is required')
  },

  buildValuationUnitEstimateRequestData(request: ValuationUnitEstimateRequest): object {
    const { postcode, unstructured_address, num_comparables = 3, is_batch } = request
    const optionalFields = {
      bedrooms: request.num_of_bedrooms,
      floorNum: request.floor_num,
      flat_type: request.flat_type,
      tenure_type: request.tenure_type?.toUpperCase(),
      projectName: request.project_name?.toUpperCase(),
      property_type_group: request.property_type_group?.toUpperCase(),
      unitNum: request.unit_num,
      building_num: request.building_num
    }
    return {
      property_area_sqft: request.property_area_sqft,
      projectId: request.projectId,
      propertyType: request.property_type?.toLowerCase(),
      ...(postcode ? { postcode } : { unstructured_address }),
      ...Object.fromEntries(Object.entries(optionalFields).filter(([, value]) => value)),
      num_comparables,
      is_batch
    }
  },

  /** Returns undefined without comparable sales, because there is no estimate then. */
  transformToValuationEstimate(response: UnitValuationResponse, areaSqft: number): UnitValuationEstimate | undefined {
    const { valuation_info: info } = response
    if (!info) return undefined
    const minPrice = info.current_proxyprice_range_lower_limit
    const maxPrice = info.current_proxyprice_range_upper_limit
    return {
      minPrice,
      maxPrice,
      minPsf: Math.round(minPrice / areaSqft),
      maxPsf: Math.round(maxPrice / areaSqft),
      currentPrice: info.current_proxyprice,
      currentPsf: info.current_proxyprice_psf,
      confidence_score: info.current_proxyprice_confidence_score,
      results: response
    }
  },

  /** Returns the service's code for a tenure: "F" for freehold, "L" for leasehold. */
  mapTenureType(tenure?: string | null): 'F' | 'L' | undefined {
    const text = tenure?.toUpperCase() ?? ''
    if (text.includes('FREEHOLD') || text === 'F') return 'F'
    return text.includes('LEASEHOLD') || text === 'L' ? 'L' : undefined
  }
}
