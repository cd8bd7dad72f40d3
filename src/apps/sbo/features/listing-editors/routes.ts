import type { LISTING_CREATION_V3, LISTING_PREVIEW } from '../../base/navigation/screenNames'
import type { MediaItem } from '../../stores/listing-creation/ListingMedia'
import type { EditedListing } from './listing/EditedListing'

/** What lies over the steps. */
export const AUTOSUGGESTION_SEARCH = 'AutosuggestionSearch'
export const SELECT_PROPERTY = 'SelectProperty'
export const SELECT_STATE = 'SelectState'
export const SELECT_CITY = 'SelectCity'
export const SELECT_TOWNSHIP = 'SelectTownship'
export const REPORT_LOCATION_ISSUE = 'ReportLocationIssue'

export interface ListingEditorRoutes {
  [AUTOSUGGESTION_SEARCH]: { listing?: EditedListing }
  [SELECT_PROPERTY]: { listing?: EditedListing }
  [SELECT_STATE]: { source: 'listingCreation' | 'locationIssue' }
  [SELECT_CITY]: undefined
  [SELECT_TOWNSHIP]: undefined
  [REPORT_LOCATION_ISSUE]: undefined
  /** The chosen photos go to the state of listing creation. */
  GalleryView: { input: { level5Id?: string; page?: string; limit?: number; isAuction?: boolean } }
  /** One 360° picture. The changed one goes to the state of listing creation. */
  EquirectangularPlayer: { image: MediaItem }
  [LISTING_PREVIEW]: { url?: string; listingTitle?: string }
  /** The listing's status is a number of `referenceData`. */
  [LISTING_CREATION_V3]: { id?: string | number; step?: string; statusCode?: number } | undefined
}
