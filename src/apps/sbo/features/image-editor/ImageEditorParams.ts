import type { EventListing } from '../../base/analytics/EventFields'
import type { LocalizedText } from '../../base/formats/localize'

/** What the agent has made of a picture. */
export interface EditedImage {
  imageName: string
  isCoverImage: boolean
  index: number
  /** In degrees, clockwise: 0, 90, 180 or 270. */
  rotate: number
  type?: string
  caption: { en_GB?: string; ms_MY?: string }
}

export interface ImageEditorParams {
  /** The path under which the picture is stored. */
  imageName: string
  /** Its place in its list; -1 for a picture in no list. */
  index: number
  /** The list: "photos", or nothing. */
  type?: string
  /** Otherwise the picture is only shown. */
  isEditable?: boolean
  listing?: EventListing | null
  caption?: LocalizedText | null
  onSaveChanges?: (image: EditedImage) => void
}
