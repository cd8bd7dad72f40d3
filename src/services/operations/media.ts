import { BackgroundUploadApi } from '../background-upload/BackgroundUploadApi'
import { MediaApi } from '../media/MediaApi'
import { MediaClasses, MediaTypes, StatusCodes } from '../media/mediaCodes'
import type { DescribeOperations, Setting } from './Operations'

const photo = { uri: 'file:///photo.jpg', name: 'photo.jpg', type: 'image/jpeg' }

const listingForm = ({ listingId, agentId, region }: Setting) => ({
  ownerId: String(listingId),
  mediaType: 'IMAGE',
  mediaClass: 'UPHO',
  source: 'Dorvelle-android',
  userId: String(agentId),
  caption: '',
  sortOrder: '1',
  statusCode: 'ACT',
  locale: 'en',
  region
})

export const media: DescribeOperations = setting => {
  const { get, agentId, mediaId, region } = setting
  const api = get(MediaApi)
  const linked = { ...listingForm(setting), mediaClass: 'UMOV', videoEmbedHtml: '<iframe src="https://video.example">' }
  const cover = {
    ownerId: String(agentId),
    mediaType: MediaTypes.Image,
    mediaClass: MediaClasses.Abgph,
    userId: agentId,
    caption: 'photo.jpg',
    statusCode: StatusCodes.Act,
    mediaFile: photo
  }
  const caption = { caption: 'Kitchen' }
  const editor = { 'x-logger-edited-by': String(agentId) }
  return {
    address: 'media',
    query: { region },
    operations: [
      [() => api.uploadEmbeddedMedia(linked), 'POST v1/media', linked],
      [
        () => api.uploadAgentMedia({ ...cover, modifiedFile: photo }),
        'POST v1/media',
        { ...cover, userId: String(agentId), mediaFile: '(file)', modifiedFile: '(file)' }
      ],
      [() => api.setMediaAsCover(mediaId), `POST v1/media/coverMedia/${mediaId}`],
      [() => api.updateMedia(mediaId, caption, String(agentId)), `PUT v1/media/${mediaId}`, caption, editor],
      [() => api.rotateMedia(mediaId, 90, agentId), `PUT v1/media/${mediaId}/rotation`, { rotationAngle: 90 }, editor],
      // Refused, since the photo is not suspended.
      [
        () => api.appealMedia(mediaId, 'Mine').catch(() => undefined),
        `POST v1/media/${mediaId}/appeal`,
        { comment: 'Mine' }
      ],
      [() => api.deleteMedia(mediaId, agentId), `DELETE v1/media/${mediaId}`, undefined, editor]
    ]
  }
}

export const backgroundUploads: DescribeOperations = setting => {
  const { get, agentId, mediaId, region } = setting
  const api = get(BackgroundUploadApi)
  const form = listingForm(setting)
  const change = { mediaId: String(mediaId), region, userId: String(agentId) }
  const thumbnail = { path: photo.uri, name: photo.name, type: photo.type }
  return {
    address: 'media',
    operations: [
      [() => api.uploadListingMedia({ ...form, mediaFile: photo }), 'POST original', { ...form, mediaFile: '(file)' }],
      [
        () => api.updateMediaThumbnail({ ...change, thumbnail }),
        'POST original',
        { ...change, thumbnail: '(file)' },
        { 'php-fake-patch': '1', 'x-logger-edited-by': String(agentId) }
      ]
    ]
  }
}
