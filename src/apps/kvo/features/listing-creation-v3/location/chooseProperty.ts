import { fetchProjectDetailFromPellwyn } from '../requests/operations'
import { AppActions, ListingActions } from '../store/actions'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { PropertySuggestion } from './PropertySuggestion'

/** Places the listing in a building of the project database. Tells whether that has worked. */
export async function chooseProperty({ objectId }: PropertySuggestion, store: Lcv3Store): Promise<boolean> {
  const { appDispatch, listingDispatch, app, globals } = store
  if (app.loadingMessageId) return false
  appDispatch({ type: AppActions.UpdateLoadingMessageId, payload: 'loader.loading' })
  try {
    const before = store.listing.data.property.id
    const project = await fetchProjectDetailFromPellwyn({ propertyId: Number(objectId), isAutoFetch: false }, store)
    if (!project) return false
    listingDispatch({ type: ListingActions.UpdateTemperaryLocation, payload: false })
    // The project brings neither, and those of the former place would stay.
    const payload = { property: { temporaryId: null }, location: { streetNumber: null, streetName1: null } }
    listingDispatch({ type: ListingActions.UpdateListingData, payload })
    if (before !== store.listing.data.property.id) listingDispatch({ type: ListingActions.ResetPropertyFloorplans })
    return true
  } catch {
    globals.globalAlert.show({
      color: 'red',
      heading: globals.formatMessage({ id: 'common.something_went_wrong' }),
      description: globals.formatMessage({ id: 'location_search.choice_failed' }),
      offsetBottomNav: true
    })
    return false
  } finally {
    appDispatch({ type: AppActions.UpdateLoadingMessageId, payload: '' })
  }
}

/** Lets the agent describe a building that the search does not know. */
export function enableTemporaryLocation(name: string, store: Lcv3Store): void {
  const { appDispatch, listingDispatch, listing } = store
  // What has been filled in of such a building stays.
  if (!listing.isTemporaryProperty) {
    listingDispatch({ type: ListingActions.ResetListing })
    listingDispatch({ type: ListingActions.ResetPropertyFloorplans })
    appDispatch({ type: AppActions.UpdateProjectDetails, payload: null })
    listingDispatch({
      type: ListingActions.UpdateListingProperty,
      payload: { key: 'listing.isTemporaryProperty', value: true }
    })
  }
  listingDispatch({
    type: ListingActions.UpdateListingProperty,
    payload: { key: 'listing.data.property.name', value: name }
  })
}
