import type { MediaKind } from '@platform/photos/PhoneLibrary'
import type { TextId } from '../../base/texts/Texts'

export const MEDIA_TYPE_TO_ALBUM_TITLE_MAP: Record<MediaKind, TextId> = {
  All: 'edit_listing.media_gallery_all_albums',
  Photos: 'edit_listing.media_gallery_all_photos',
  Videos: 'edit_listing.media_gallery_all_videos'
}

export const UNSUPPORTED_TYPES: readonly string[] = ['gif', 'webp']

export const MEDIA_ALBUM_COVER_PHOTO_FETCH_TIMEOUT_MS = 5_000
export const ALL_MEDIA_ALBUM_COVER_PHOTO_FETCH_TIMEOUT_MS = 20_000
