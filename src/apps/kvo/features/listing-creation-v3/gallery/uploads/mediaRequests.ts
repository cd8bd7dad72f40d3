import type { ListingMediaResponse } from '@service/media/MediaUpload'
import { bffUrl, kvoSf2BaseUrl } from '../../../../base/addresses/serviceUrls'
import { COUNTRY, LOCALE } from '../../../../base/constants/build'
import { NetworkService } from '../../../../base/network/NetworkService'
import { UploadNetworkService } from '../../../../base/network/UploadNetworkService'
import { getHeader } from '../../../../stores/auth/clientHeaders'
import type { Medium } from '../../store/ListingData'
import type { UploadForm } from './formatFormData'

type Id = number | string

const formHeaders = { 'Content-Type': 'multipart/form-data' }
const regionQuery = `?region=${COUNTRY.toLowerCase()}`
const editedBy = (editor: string) => ({ headers: { 'x-logger-edited-by': editor } })

export const uploadListingMedia = (data: UploadForm) =>
  UploadNetworkService.post<ListingMediaResponse>('/media', { data }, { headers: formHeaders }, bffUrl(LOCALE))

export const uploadEmbededMedia = (data: UploadForm) =>
  NetworkService.post<ListingMediaResponse>('/media', { data }, { headers: formHeaders }, kvoSf2BaseUrl(LOCALE), 'v0')

export const updateMediaCaption = async (
  _listingId: Id,
  mediaId: number,
  data: Medium,
  editor: string
): Promise<void> => {
  await NetworkService.put(`/media/${mediaId}${regionQuery}`, { data }, editedBy(editor), kvoSf2BaseUrl(LOCALE), 'v0')
}

export const updateMediaRotationAngle = async (data: readonly { mediaId: number; angle: number }[]): Promise<void> => {
  await NetworkService.post(`/media/rotate?region=${COUNTRY}`, { data: { data } }, null, bffUrl('en'))
}

export const deleteMedia = async (_listingId: Id, mediaId: number, editor: string): Promise<void> => {
  const data = { region: COUNTRY, mediaId: String(mediaId) }
  await NetworkService.del('/media', { data }, editedBy(editor), bffUrl(LOCALE))
}

export const addAppeal = async (mediaId: number, comment: string): Promise<void> => {
  await NetworkService.post(
    `/media/moderation/status/${mediaId}/appeal${regionQuery}`,
    { data: { mediaId, comment, doPledge: 'true' } },
    { headers: { ...getHeader(LOCALE), 'Content-Type': 'application/json' } },
    kvoSf2BaseUrl(LOCALE)
  )
}
