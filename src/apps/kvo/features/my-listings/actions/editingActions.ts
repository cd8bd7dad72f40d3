import { bestEffort } from '@core/network/bestEffort'
import { COUNTRY, Countries } from '../../../base/constants/build'
import { ListingVersion } from '../../../base/constants/listingCard'
import { ListingStatusCodes } from '../../../base/constants/listings'
import { EDIT_LISTING, EDIT_LISTING_LOCATION, EDIT_LISTING_MEDIA } from '../../../base/constants/screenNames'
import { issueListingRoute } from '../../../stores/ad-products/listingFacts'
import { isSameId } from '../../../stores/listings/Listing'
import { issuesOf } from '../card/useListingIssues'
import { canBeReposted } from './canBeReposted'
import type { ActionTarget, ActionTools } from './useActionTools'

/** Returns the actions that open the listing's editor. */
export function editingActions(tools: ActionTools, { listing }: ActionTarget) {
  const { store, dialog, formatMessage, navigation, analytics, editor } = tools
  const { data: flags } = store.features
  const isV3 = listing.version === ListingVersion.V3
  const isInNewEditor = isV3 || flags['lcv2-sunset-app'] === true

  const openNewEditor = () =>
    editor.navigateToCreateListingV3({
      id: listing.id,
      headerTitle: formatMessage({ id: 'ad_product.edit_listing' }),
      listingStatus: listing.statusCode
    })

  const hasInvalidLocation = () =>
    COUNTRY === Countries.My && store.listings.lsotAffectedListingIds.some(id => isSameId(id, listing.id))

  /** Shows that the listing's location is no longer valid, and offers to create a new listing. */
  const showInvalidLocation = (action: 'activate' | 'edit') => {
    const values = { action: formatMessage({ id: 'common.message.invalid_location.activation' }) }
    const isActive = listing.statusCode === ListingStatusCodes.Active
    dialog.show({
      title: formatMessage({ id: 'common.message.invalid_location.title' }, values),
      description: formatMessage({ id: 'common.message.invalid_location.body' }, values),
      subDescription:
        action === 'edit' && isActive ? formatMessage({ id: 'common.message.invalid_location.note' }) : undefined,
      buttons: [
        { text: formatMessage({ id: 'listings.create_new_listing' }), onPress: editor.navigateToCreateListing },
        { text: formatMessage({ id: 'common.cancel' }) }
      ],
      configs: { buttons: { isNotUppercase: true, isReverse: true } }
    })
    analytics.invalidLocationAnalytics.sendAnalytics({ action })
  }

  const editListing = async () => {
    if (hasInvalidLocation()) return showInvalidLocation('edit')
    if (isInNewEditor) return openNewEditor()
    const { signInCount } = store.auth
    const route = issueListingRoute(listing, (await bestEffort(issuesOf(listing), 1000)) ?? [])
    // If the agent has opened another listing's editor meanwhile, keep it, so that no changes are lost.
    if (signInCount !== store.auth.signInCount || !navigation.isFocused()) return
    navigation.navigate(EDIT_LISTING, { route, listing, canBeExtended: canBeReposted(listing) })
  }

  const editLocationListing = () => {
    if (isInNewEditor) openNewEditor()
    else navigation.navigate(EDIT_LISTING, { route: EDIT_LISTING_LOCATION, listing })
  }

  const showRequiredMissingPhotosAlert = () => {
    const addPhotos = () =>
      isV3 ? openNewEditor() : navigation.navigate(EDIT_LISTING, { route: EDIT_LISTING_MEDIA, listing })
    dialog.show({
      title: formatMessage({ id: 'listings.issues_to_fix.unit_photos.title' }),
      description: formatMessage({ id: 'listings.issues_to_fix.unit_photos.body' }),
      buttons: [
        { text: formatMessage({ id: 'listings.issues_to_fix.unit_photos.btn_text' }), onPress: addPhotos },
        { text: formatMessage({ id: 'common.cancel' }) }
      ],
      configs: { buttons: { isNotUppercase: true, isReverse: true } }
    })
  }

  return { hasInvalidLocation, showInvalidLocation, editListing, editLocationListing, showRequiredMissingPhotosAlert }
}

export type EditingActions = ReturnType<typeof editingActions>
