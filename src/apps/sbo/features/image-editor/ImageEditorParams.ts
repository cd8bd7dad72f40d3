import type { EventListing } from '../../base/analytics/EventFields'
import type { LocalizedText } from '../../base/formats/localize'
import type { RotatedMedia } from '../../stores/listing-creation/ListingMedia'

export interface ImageEditorParams {
  /** The path under which the picture is stored. */
  imageName: string
  /** Its own address, where the image store does not have it. */
  url?: string
  /** Its place in its list; -1 for a picture in no list. */
  index: number
  /** The list: "photos", or nothing. */
  type?: string
  /** Otherwise the picture is only shown. */
  isEditable?: boolean
  listing?: EventListing | null
  caption?: LocalizedText | null
  onSaveChanges?: (image: RotatedMedia) => void
}
