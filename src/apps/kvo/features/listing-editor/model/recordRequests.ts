import { path } from '@core/network/path'
import { bffUrl, kvoSf2BaseUrl } from '../../../base/addresses/serviceUrls'
import { COUNTRY } from '../../../base/constants/build'
import { NetworkService } from '../../../base/network/NetworkService'
import type { ListingRecord } from '../record/ListingRecord'

/** The requests of one agent, in the language of the app. */
export function recordRequests(locale: string, agentId: number | string | undefined) {
  const options = { headers: { 'x-logger-edited-by': String(agentId ?? '') } }
  const region = `?region=${COUNTRY}`
  return {
    read: ({ id, statusCode }: Pick<ListingRecord, 'id' | 'statusCode'>) =>
      NetworkService.get<ListingRecord>(
        path`/listings/${id!}`,
        { data: { locale, region: COUNTRY, include_suspended_photos: true, status_code: statusCode } },
        null,
        kvoSf2BaseUrl(locale)
      ),
    update: (listing: ListingRecord) =>
      NetworkService.put(path`/listings/${listing.id!}` + region, { data: listing }, options, kvoSf2BaseUrl(locale)),
    create: (listing: ListingRecord) =>
      NetworkService.post<ListingRecord>(`/listings${region}`, { data: listing }, options, kvoSf2BaseUrl(locale)),
    order: (mediaId: number, replacingMediaId: number) =>
      NetworkService.put(`/media/order${region}`, { data: { mediaId, replacingMediaId } }, options, bffUrl(locale)),
    cover: (mediaId: number) =>
      NetworkService.post(path`/media/coverPhoto/${mediaId}` + region, { data: {} }, options, bffUrl(locale))
  }
}
