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
  return {
    address: 'media',
    query: { region },
    operations: [
      [() => get(MediaApi).uploadEmbeddedMedia(linked), 'POST v1/media', linked],
      [
        () => get(MediaApi).uploadAgentMedia({ ...cover, modifiedFile: photo }),
        'POST v1/media',
        { ...cover, userId: String(agentId), mediaFile: '(file)', modifiedFile: '(file)' }
      ],
      [() => get(MediaApi).setMediaAsCover(mediaId), `POST v1/media/${mediaId}/cover`]
    ]
  }
}

export const mediaEdits: DescribeOperations = ({ get, agentId, mediaId, region }) => ({
  address: 'media',
  query: { region },
  headers: { 'x-logger-edited-by': String(agentId) },
  operations: [
    [
      () => get(MediaApi).updateMedia(mediaId, { caption: 'Kitchen' }, String(agentId)),
      `PUT v1/media/${mediaId}`,
      { caption: 'Kitchen' }
    ],
    [() => get(MediaApi).deleteMedia(mediaId, agentId), `DELETE v1/media/${mediaId}`]
  ]
})

export const backgroundUploads: DescribeOperations = setting => {
  const form = listingForm(setting)
  return {
    address: 'media',
    operations: [
      [
        () => setting.get(BackgroundUploadApi).uploadListingMedia({ ...form, mediaFile: photo }),
        'POST original',
        { ...form, mediaFile: '(file)' }
      ]
    ]
  }
}

export const thumbnails: DescribeOperations = ({ get, agentId, mediaId, region }) => {
  const form = { mediaId: String(mediaId), region, userId: String(agentId) }
  const thumbnail = { path: photo.uri, name: photo.name, type: photo.type }
  return {
    address: 'media',
    headers: { 'php-fake-patch': '1', 'x-logger-edited-by': String(agentId) },
    operations: [
      [
        () => get(BackgroundUploadApi).updateMediaThumbnail({ ...form, thumbnail }),
        'POST original',
        { ...form, thumbnail: '(file)' }
      ]
    ]
  }
}
