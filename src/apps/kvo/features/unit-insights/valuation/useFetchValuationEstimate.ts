import { useEffect } from 'react'
import { agentInsightsUrl } from '../../../base/addresses/serviceUrls'
import { COUNTRY } from '../../../base/constants/build'
import { NetworkService } from '../../../base/network/NetworkService'
import { useStore } from '../../../stores/StoreProvider'
import type { ProjectValuationEstimate, ProjectValuationResponse, UnitValuationEstimate } from '../data/records'
import type { UnitInsightsData } from '../data/UnitInsightsData'
import { useUnitDetails } from '../data/useUnitDetails'
import { ValuationEstimateRequestType } from './choices'
import { extractEnhancedUnitDetails, normalized, type ValuationRequest } from './ValuationRequest'
import { ValuationUnitEstimateService } from './ValuationUnitEstimateService'

async function fetchProjectEstimates(store: UnitInsightsData, request: ReturnType<typeof normalized>) {
  const { locale } = store.appStateStore
  const { valuationEstimates } = await NetworkService.post<ProjectValuationResponse>(
    `/valuation-estimate?region=${COUNTRY}&locale=${locale}`,
    { data: request },
    { ignoreAuth: false },
    agentInsightsUrl(locale),
    'v1'
  )
  return valuationEstimates
}

/**
 * Loads price estimates for a project or the selected unit, and reloads them when the selection changes. For a unit,
 * waits until its sales have loaded. Does nothing if `valuationRequest` is missing. The component has to be an
 * observer.
 */
export function useFetchValuationEstimate(
  valuationRequest?: ValuationRequest | null,
  areaSqft?: number
): { data?: ProjectValuationEstimate & Partial<UnitValuationEstimate>; loading: boolean; error?: string } {
  const { unitInsightsData: store } = useStore()
  const { tenureType, propertyTypeCode } = useUnitDetails()
  const { projectDetails, selectedBedBathValues, unitDetails, projectValuationEstimates, unitValuationEstimates } =
    store
  const isUnit = valuationRequest?.requestType === ValuationEstimateRequestType.Unit
  const piece = isUnit ? 'unitValuationEstimates' : 'projectValuationEstimates'
  const isReady = !isUnit || store.stateOf('tsotData') === 'loaded'
  const requestKey = valuationRequest && isReady ? JSON.stringify(normalized(valuationRequest)) : undefined
  const size = isUnit ? areaSqft : undefined
  const tenure = isUnit ? tenureType : undefined
  // Reload the estimates after a new selection even if the request is the same, because the store has cleared them.
  const selection = isUnit ? unitDetails : selectedBedBathValues
  const { locale } = store.appStateStore

  // biome-ignore lint/correctness/useExhaustiveDependencies: the project and the selection are not read, but trigger the request
  useEffect(() => {
    if (!requestKey) return
    const request: ReturnType<typeof normalized> = JSON.parse(requestKey)
    if (!isUnit) {
      void store.load({
        piece,
        send: () => fetchProjectEstimates(store, request),
        write: store.setProjectValuationEstimates
      })
      return
    }
    void store.load({
      piece,
      send: async () => {
        // A home of unknown size can't be valued.
        if (!size) return undefined
        const response = await ValuationUnitEstimateService.getValuationUnitEstimate(
          {
            postcode: request.postcode,
            property_area_sqft: size,
            property_type: request.propertyType?.toLowerCase(),
            property_type_group: propertyTypeCode,
            projectId: request.projectId,
            ...extractEnhancedUnitDetails(request, store, tenure)
          },
          locale
        )
        return ValuationUnitEstimateService.transformToValuationEstimate(response, size)
      },
      write: store.setUnitValuationEstimates
    })
  }, [store, piece, isUnit, requestKey, size, locale, propertyTypeCode, tenure, projectDetails, selection])

  const state = store.stateOf(piece)
  return {
    data: isUnit
      ? unitValuationEstimates
      : (projectValuationEstimates?.find(each => each.areaSqft === areaSqft) ?? projectValuationEstimates?.[0]),
    loading: Boolean(valuationRequest) && state === 'loading',
    error: state === 'failed' ? store.tsotError : undefined
  }
}
