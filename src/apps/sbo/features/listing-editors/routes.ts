import type { LISTING_CREATION_V3, LISTING_PREVIEW } from '../../base/navigation/screenNames'
import type { MediaItem } from '../../stores/listing-creation/ListingMedia'
import type { EditedListing } from './listing/EditedListing'

/** Names of the routes that open above the steps of a listing editor. */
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
  /** The selected photos are stored in the state of `useListingsCreation`. */
  GalleryView: { input: { level5Id?: string; page?: string; limit?: number; isAuction?: boolean } }
  /** Shows a 360° photo with an editable caption. The edited photo is stored in the state of `useListingsCreation`. */
  EquirectangularPlayer: { image: MediaItem }
  [LISTING_PREVIEW]: { url?: string; listingTitle?: string }
  /** `statusCode` is one of `referenceData.statusCodes`. */
  [LISTING_CREATION_V3]: { id?: string | number; step?: string; statusCode?: number } | undefined
}
