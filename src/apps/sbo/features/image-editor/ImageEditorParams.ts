import type { EventListing } from '../../base/analytics/EventFields'
import type { LocalizedText } from '../../base/formats/localize'
import type { RotatedMedia } from '../../stores/listing-creation/ListingMedia'

export interface ImageEditorParams {
  /** Path in the image store. */
  imageName: string
  /** URL of an image that isn't in the image store. */
  url?: string
  /** Index of the image in its list, or -1 if the image isn't in a list. */
  index: number
  /** "photos" for the listing's photos, otherwise undefined. */
  type?: string
  /** If not set, the image is read-only. */
  isEditable?: boolean
  listing?: EventListing | null
  caption?: LocalizedText | null
  onSaveChanges?: (image: RotatedMedia) => void
}
