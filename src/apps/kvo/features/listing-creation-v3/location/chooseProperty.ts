import { ask } from '../../../base/network/ask'
import { fetchProjectDetailFromPellwyn } from '../requests/operations'
import { AppActions, ListingActions } from '../store/actions'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { PropertySuggestion } from './PropertySuggestion'

/** What the listing shows of its project. None of it belongs to another one. */
const dropProjectMedia = ({ listingDispatch }: Lcv3Store) =>
  listingDispatch({
    type: ListingActions.UpdateListingData,
    payload: { media: { propertyFloorplans: [], property: [], excluded: [] } }
  })

/** Places the listing in a building of the project database. Tells whether that has worked. */
export async function chooseProperty({ objectId }: PropertySuggestion, store: Lcv3Store): Promise<boolean> {
  const { appDispatch, listingDispatch, app } = store
  if (app.loadingMessageId) return false
  appDispatch({ type: AppActions.UpdateLoadingMessageId, payload: 'loader.loading' })
  const before = store.listing.data.property.id
  let isChosen = false
  await ask({
    send: () => fetchProjectDetailFromPellwyn({ propertyId: Number(objectId), isAutoFetch: false }, store),
    write(project) {
      if (!project) return
      listingDispatch({ type: ListingActions.UpdateTemperaryLocation, payload: false })
      // The project brings neither, and those of the former place would stay.
      const payload = { property: { temporaryId: null }, location: { streetNumber: null, streetName1: null } }
      listingDispatch({ type: ListingActions.UpdateListingData, payload })
      if (before !== store.listing.data.property.id) {
        dropProjectMedia(store)
        const payload = { property: { amenities: [] }, location: { districtText: null } }
        listingDispatch({ type: ListingActions.UpdateListingData, payload })
      }
      isChosen = true
    },
    log: 'Error while fetching the project of a listing',
    onFailure() {
      const { formatMessage, globalAlert } = store.globals
      globalAlert.show({
        color: 'red',
        heading: formatMessage({ id: 'common.something_went_wrong' }),
        description: formatMessage({ id: 'location_search.choice_failed' }),
        offsetBottomNav: true
      })
    }
  })
  appDispatch({ type: AppActions.UpdateLoadingMessageId, payload: '' })
  return isChosen
}

/** Lets the agent describe a building that the search does not know. */
export function enableTemporaryLocation(name: string, store: Lcv3Store): void {
  const { appDispatch, listingDispatch, listing } = store
  // What has been filled in of such a building stays.
  if (!listing.isTemporaryProperty) {
    listingDispatch({ type: ListingActions.ResetListing })
    dropProjectMedia(store)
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
