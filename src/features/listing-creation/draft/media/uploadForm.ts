import { BuildProfile } from '@platform/build/BuildProfile'
import type { LocalFile } from '@platform/files/LocalFile'
import { regionOf } from '@service/defaults'
import type { ListingMediaForm } from '@service/media/MediaUpload'
import { Marketplace } from '@service/wrapper-listings/Marketplace'
import { Platform } from 'react-native'
import { type MediaSection, MediaStatus } from './MediaSection'
import { MEDIA_CLASS_UNIT, MEDIA_TYPE_FILE, MediaUploadSource } from './mediaConstants'

/** A media item that the agent adds to the gallery: a file, or the embed code of a video on another site. */
export interface GalleryItem {
  sortOrder: number
  mediaFile?: LocalFile
  embeddedHtml?: string
  thumbnailFile?: LocalFile
}

type Id = number | string

export interface Uploader {
  userId: Id
  /** The same agent's user ID on the other marketplace. */
  overlappedUserId?: Id | null
  locale?: string | null
}

export function uploadSource(profile: BuildProfile, listingVersion: number | null | undefined): MediaUploadSource {
  const isIPhone = Platform.OS === 'ios'
  if (profile !== BuildProfile.Sembrio) {
    return isIPhone ? MediaUploadSource.DorvelleIos : MediaUploadSource.DorvelleAndroid
  }
  if (listingVersion === 2) return MediaUploadSource.SboLegacy
  return isIPhone ? MediaUploadSource.SboIos : MediaUploadSource.SboAndroid
}

export function uploadForm(
  profile: BuildProfile,
  listingId: Id,
  section: MediaSection,
  { sortOrder, mediaFile, embeddedHtml, thumbnailFile }: GalleryItem,
  { userId, overlappedUserId, locale }: Uploader,
  source: MediaUploadSource
): ListingMediaForm {
  const isSembrio = profile === BuildProfile.Sembrio
  return {
    ownerId: String(listingId),
    mediaType: MEDIA_TYPE_FILE[section],
    mediaClass: MEDIA_CLASS_UNIT[section],
    source,
    caption: '',
    sortOrder: String(sortOrder),
    statusCode: MediaStatus.Active,
    locale: locale || 'en',
    region: regionOf(profile),
    ...(isSembrio && { brand: Marketplace.Sbo }),
    ...(isSembrio && overlappedUserId
      ? { userId: String(overlappedUserId), overlappedUserId: String(userId) }
      : { userId: String(userId) }),
    ...(mediaFile && { mediaFile }),
    ...(embeddedHtml && { videoEmbedHtml: embeddedHtml }),
    ...(thumbnailFile && { thumbnailFile })
  }
}
