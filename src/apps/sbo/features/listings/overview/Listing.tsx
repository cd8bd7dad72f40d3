import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { Analytics } from '../../../base/analytics/Analytics'
import { AnalyticsString } from '../../../base/analytics/AnalyticsString'
import { LocationFormatter } from '../../../base/formats/LocationFormatter'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import { translate } from '../../../base/texts/translate'
import { Button } from '../../../kit/button/Button'
import { Header } from '../../../kit/header/Header'
import { RootView } from '../../../kit/RootView'
import { ScreenDataView } from '../../../kit/ScreenDataView'
import { useListingEditor } from '../../../stores/listing-editor/useListingEditor'
import type { Listing as ListingRecord } from '../../../stores/listings/Listing'
import { useUser } from '../../../stores/user/useUser'
import { sheetActionsOf } from '../actions/actionTable'
import { ListingActionDialogs } from '../actions/ListingActionDialogs'
import { ListingActionSheet } from '../actions/ListingActionSheet'
import { useListingActions } from '../actions/useListingActions'
import { Overview } from './Overview'
import { Report } from './Report'
import { useEditedEvent } from './useEditedEvent'
import { useListing } from './useListing'

const { event, eventCategory, eventAction, eventLabel, eventSource, screen: screens } = AnalyticsString

function useViewEvents(listing?: ListingRecord) {
  const [first, setFirst] = useState(listing)
  if (!first && listing) setFirst(listing)
  useEffect(() => Analytics.logScreen(event.viewScreen, screens.listingDetails), [])
  useEffect(() => {
    if (!first) return
    Analytics.logEvent(event.viewItem, {
      eventCategory: eventCategory.viewListing,
      eventAction: eventAction.viewItem,
      eventLabel: eventLabel.listingDetailsOverview,
      eventSource: eventSource.listingDetails,
      listing: first
    })
  }, [first])
}

/**
 * Returns whether the header has a button for actions. Agents who manage their listings on a web page find the actions
 * there instead.
 */
function useHasActions(listing?: ListingRecord): boolean {
  const isListingsV3Enabled = useUser().user?.featureToggle?.isListingManagementV3AppEnabled === true
  const { canPublishListing, canOfflineListing, canDeleteListing, canDuplicateListing } =
    listing?.requestorListingPermission ?? {}
  const isPermitted = canPublishListing || canOfflineListing || canDeleteListing || canDuplicateListing
  if (!listing || isListingsV3Enabled || !isPermitted) return false
  return sheetActionsOf(listing, 'listingDetails').length > 0
}

/** Screen of one listing: its overview with all actions, or its report. */
export function Listing() {
  const { name, params } = useRoute<ScreenRoute<'Listing' | 'ListingAbove'>>()
  const { listingId, title, screen } = params
  const navigation = useNavigation()
  const listingData = useListing(listingId)
  const listing = listingData.data
  const actions = useListingActions(() => void listingData.reload(), {
    source: 'listingDetails',
    title,
    onDeleted: navigation.goBack
  })
  const hasActions = useHasActions(listing)
  const [isSheetOpen, setSheetOpen] = useState(false)
  useViewEvents(listing)
  useEditedEvent(listing)

  // Store the listing ID again on each focus, because older screens read the ID from the store, and another overview
  // may have changed it.
  const { update } = useListingEditor()
  useFocusEffect(useCallback(() => update({ listingId }), [listingId, update]))

  return (
    <RootView enforcedBottomInset={name === 'ListingAbove'}>
      <Header
        navigation={navigation}
        title={LocationFormatter.addressTitle(listing?.location) ?? title ?? translate('listing_overview')}
        headerRight={
          hasActions ? (
            <Button iconStart="more" aria-label={translate('more_actions')} onPress={() => setSheetOpen(true)} />
          ) : null
        }
      />
      {screen === 'Report' ? (
        <Report listingId={listingId} />
      ) : (
        <ScreenDataView screenData={listingData}>
          {data => <Overview listing={data} actions={actions} />}
        </ScreenDataView>
      )}
      <ListingActionDialogs actions={actions} />
      <ListingActionSheet
        source="listingDetails"
        listing={isSheetOpen ? listing : null}
        onAction={actions.onAction}
        onClose={() => setSheetOpen(false)}
      />
    </RootView>
  )
}
