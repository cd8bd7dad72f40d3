import { convertMediaIds } from '@core/network/convertMediaIds'
import { numericId } from '@core/network/numericId'
import { path } from '@core/network/path'
import { isRecord } from '@platform/network/isRecord'
import type { RegisteredAgent } from '@service/agent-verifier/CeaApi'
import { anyStatus } from '@service/bff/inAnyStatus'
import type { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import {
  adProductsUrl,
  agentListingUrl,
  agentVerifierUrl,
  listingBrasmereApi,
  variablePricingApiUrl
} from '../../../base/addresses/serviceUrls'
import { COUNTRY, type Country } from '../../../base/constants/build'
import { NetworkService } from '../../../base/network/NetworkService'
import type { DeepPartial, ListingData } from '../store/ListingData'
import type { ListingPricesResponse } from '../store/states'
import { REGION_BASED_FEATURES_MAP } from './regions'

type Id = number | string

/** A listing in the service's format, with its features as codes. */
export type ApiListing = Omit<ListingData, 'propertyUnit'> & {
  propertyUnit: Omit<ListingData['propertyUnit'], 'features'> & { features: string[] }
}
export type ListingResponse = DeepPartial<ApiListing>

interface ReadParams {
  agentId: Id
  locale: string
}

interface WriteParams extends ReadParams {
  /** ID of the user who makes the change, for the services' logs. */
  userId: string
  data: ApiListing
}

/** The service returns some codes as plain values, and others as objects with a `code`. */
const codeOf = (value: unknown) => (isRecord(value) ? value.code : value) as string
/** Whether the service last returned the price type as an object. It expects the same format in requests. */
let isPriceTypeObject = false

function normalizeResponse(response: ListingResponse): ListingResponse {
  // Reject an empty response. It would look like a listing that was cleared in another editor.
  if (!response.id) throw new Error('The response contains no listing')
  const { price, property, propertyUnit, media } = response
  if (price?.type) {
    isPriceTypeObject = isRecord(price.type)
    price.type = codeOf(price.type)
  }
  if (propertyUnit?.features) propertyUnit.features = propertyUnit.features.map(codeOf)
  // Convert the ID, because it is compared with the project's numeric ID to find the listing's address.
  if (property?.id) property.id = numericId(property.id)
  convertMediaIds(media)
  return response
}

const withPriceTypeFormat = (data: ApiListing) =>
  isPriceTypeObject ? { ...data, price: { ...data.price, type: { code: data.price.type } } } : data

const config = { headers: { 'Content-Type': 'application/json' } }
const editedBy = (userId: string) => ({ headers: { 'x-logger-edited-by': userId } })
const agentQuery = (agentId: Id) => `?agentId=${encodeURIComponent(agentId)}&region=${COUNTRY}`

export const createNewListing = ({ agentId, data, locale, userId }: WriteParams) =>
  NetworkService.post<ListingResponse>(
    `/listings${agentQuery(agentId)}`,
    { data: withPriceTypeFormat(data) },
    editedBy(userId),
    listingBrasmereApi(locale)
  )

export const updateListingDetailsById = ({
  agentId,
  data,
  listingId,
  locale,
  userId
}: WriteParams & { listingId: Id }) =>
  NetworkService.put<ListingResponse>(
    path`/listings/${listingId}` + agentQuery(agentId),
    { data: withPriceTypeFormat(data) },
    editedBy(userId),
    listingBrasmereApi(locale)
  )

export const getListingDetailsById = async ({ listingId, agentId, locale }: ReadParams & { listingId: Id }) =>
  normalizeResponse(
    await NetworkService.get<ListingResponse>(
      path`/listings/${listingId}`,
      {
        data: {
          region: COUNTRY,
          agentId,
          status_code: anyStatus,
          include_suspended_photos: 1,
          forceMasterConnection: 1
        }
      },
      config,
      listingBrasmereApi(locale)
    )
  )

export interface ListingState {
  statusCode?: ListingStatus
  property?: { id?: number | null }
}

/** Reads the current status and building of a listing. */
export const getListingFilters = (listingId: Id, agentId: Id, locale: string) =>
  NetworkService.get<{ listings?: ListingState[] }>(
    '/listings',
    {
      data: {
        region: COUNTRY,
        locale: locale.toLowerCase(),
        agentId,
        listing_id: listingId,
        columns: 'id,status_code',
        status_code: anyStatus
      }
    },
    config,
    agentListingUrl(locale)
  )

export const getLatestProduct = (listingId: Id, agentId: Id, locale: string) =>
  NetworkService.get<{ products?: unknown[] | null }[]>(
    '/listing/latestProducts',
    { data: { region: COUNTRY, agentId, listingIds: listingId } },
    config,
    adProductsUrl(locale)
  )

export const verifyAgent = (licenseId: string, agentId: Id, locale: string) =>
  NetworkService.get<RegisteredAgent>(
    '/cea/agent',
    { data: { licenseId, dorvelleId: agentId } },
    config,
    agentVerifierUrl(locale)
  )

export const getListingPrices = ({
  listingId,
  locale,
  region,
  agentId
}: ReadParams & { listingId: Id; region: Country }) =>
  NetworkService.get<ListingPricesResponse>(
    path`/${region}/listingPrices/${listingId}`,
    { data: { agentId, isResumeDisabled: !REGION_BASED_FEATURES_MAP[region].isResumeEnabled, region } },
    config,
    variablePricingApiUrl(locale)
  )
