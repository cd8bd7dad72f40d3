import { XClientAuth } from '@core/environment/XClientAuth'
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
  const { get, agentId, agentMediaId, region } = setting
  const api = get(MediaApi)
  const cover = {
    ownerId: String(agentId),
    mediaType: MediaTypes.Image,
    mediaClass: MediaClasses.Abgph,
    userId: agentId,
    caption: 'photo.jpg',
    statusCode: StatusCodes.Act,
    mediaFile: photo
  }
  return {
    address: 'media',
    query: { region },
    operations: [
      [
        () => api.uploadAgentMedia({ ...cover, modifiedFile: photo }),
        'POST v1/media',
        { ...cover, userId: String(agentId), mediaFile: '(file)', modifiedFile: '(file)' }
      ],
      [
        () => api.deleteAgentMedia(agentMediaId, agentId),
        `DELETE v1/media/${agentMediaId}`,
        undefined,
        { 'x-logger-edited-by': String(agentId) }
      ]
    ]
  }
}

export const listingMedia: DescribeOperations = ({ get, agentId, mediaId, region }) => {
  const api = get(MediaApi)
  return {
    address: 'bff',
    query: { region },
    operations: [
      [() => api.setMediaAsCover(mediaId), `POST v1/media/coverMedia/${mediaId}`],
      [() => api.rotateMedia(mediaId, 90), 'POST v1/media/rotate', { data: [{ mediaId, angle: 90 }] }],
      [
        () => api.deleteMedia(mediaId, agentId),
        'DELETE v1/media',
        { region, mediaId: String(mediaId) },
        { 'x-logger-edited-by': String(agentId) }
      ]
    ]
  }
}

export const listingMediaRecords: DescribeOperations = setting => {
  const { get, agentId, mediaId, region } = setting
  const api = get(MediaApi)
  const videoEmbedHtml = '<iframe src="https://www.youtube.com/embed/dQw4w9WgXcQ"></iframe>'
  const linked = { ...listingForm(setting), mediaClass: 'UMOV', videoEmbedHtml }
  const item = { id: mediaId, caption: 'Kitchen', statusCode: 'ACT' }
  const client = Object.entries(get(XClientAuth).headers()).map(([name, value]) => [name.toLowerCase(), value])
  return {
    address: 'sf2',
    query: { region },
    operations: [
      [() => api.uploadEmbeddedMedia(linked), 'POST v0/media', linked],
      [
        () => api.updateMedia(mediaId, item, agentId),
        `PUT v0/media/${mediaId}`,
        item,
        { 'x-logger-edited-by': String(agentId) }
      ],
      // The sandbox rejects this appeal, since the photo is not suspended.
      [
        () => api.appealMedia(mediaId, 'Mine').catch(() => undefined),
        `POST v1/media/moderation/status/${mediaId}/appeal`,
        { mediaId, comment: 'Mine', doPledge: 'true' },
        Object.fromEntries(client)
      ]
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
