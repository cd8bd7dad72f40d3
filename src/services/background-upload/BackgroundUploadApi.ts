import { transient } from '@core/container/container'
import type { Region } from '../defaults'
import type { ListingMediaForm, ListingMediaResponse } from '../media/MediaUpload'
import { type BackgroundUploadService, backgroundUploadClientId } from './BackgroundUploadService'

export interface ThumbnailForm {
  /** `path` is the local file URI. */
  thumbnail: { path: string; type: string; name: string }
  /** The video or virtual tour that gets the thumbnail. */
  mediaId: string
  region: Region
  userId?: string
}

export interface ThumbnailResponse {
  thumbnailUrl?: string
}

@transient(backgroundUploadClientId)
export class BackgroundUploadApi {
  constructor(private service: BackgroundUploadService) {}

  uploadListingMedia(data: ListingMediaForm): Promise<ListingMediaResponse> {
    return this.service.post('/original', { data })
  }

  updateMediaThumbnail({ thumbnail, ...form }: ThumbnailForm): Promise<ThumbnailResponse> {
    const { path: uri, type, name } = thumbnail
    return this.service.post('/original', {
      data: { ...form, thumbnail: { uri, type, name } },
      headers: { 'php-fake-patch': '1', ...(form.userId && { 'x-logger-edited-by': form.userId }) }
    })
  }
}
