import type { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import type { Lcv3Store } from '../../store/Lcv3Store'
import type { Medium } from '../../store/ListingData'

type Id = number | string

export const updateMediaCaption = async (
  _listingId: Id,
  _mediaId: number,
  _item: Medium,
  _editedBy: string
): Promise<void> => {}

export const updateMediaRotationAngle = async (
  _rotations: readonly { mediaId: number; angle: number }[]
): Promise<void> => {}

export const deleteMedia = async (_listingId: Id, _mediaId: number, _editedBy: string): Promise<void> => {}

export const addAppeal = async (_mediaId: number, _comment: string): Promise<void> => {}

/** Asks moderation once, and marks what it has suspended. */
export const getMediaItemsStatus = async (
  _items: readonly Medium[],
  _section: MediaSection,
  _store: Lcv3Store
): Promise<void> => {}
