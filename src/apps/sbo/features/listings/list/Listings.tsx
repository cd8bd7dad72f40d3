import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useLayoutEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Analytics } from '../../../base/analytics/Analytics'
import { AnalyticsString } from '../../../base/analytics/AnalyticsString'
import { referenceData } from '../../../base/codes/referenceData'
import { ApolloHelper } from '../../../base/errors/ApolloHelper'
import { VerifyAccountExpired } from '../../../base/errors/VerifyAccountExpired'
import { useOnAppReturn } from '../../../base/requests/useOnAppReturn'
import { translate } from '../../../base/texts/translate'
import { Icon } from '../../../kit/icons/Icon'
import { ErrorView } from '../../../kit/message/ErrorView'
import { ExpiredAccount } from '../../../kit/message/ExpiredAccount'
import { LoadingSection } from '../../../kit/progress/LoadingSection'
import { RootView } from '../../../kit/RootView'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import { useEditors } from '../../../stores/listing-editor/useEditors'
import type { Listing } from '../../../stores/listings/Listing'
import { useOpenOverview } from '../../../stores/listings/useOpenOverview'
import { useListingsChanged } from '../../../stores/listings-management/useListingsChanged'
import { useListingsManagement } from '../../../stores/listings-management/useListingsManagement'
import { useUser } from '../../../stores/user/useUser'
import { sheetActionsOf } from '../actions/actionTable'
import { ListingActionDialogs } from '../actions/ListingActionDialogs'
import { ListingActionSheet } from '../actions/ListingActionSheet'
import { useListingActions } from '../actions/useListingActions'
import { BulkActionDialogs } from '../bulk/BulkActionDialogs'
import { BulkActionFooter } from '../bulk/BulkActionFooter'
import { BulkActionHeader } from '../bulk/BulkActionHeader'
import { useBulkActions } from '../bulk/useBulkActions'
import { ListingCardHelper } from '../card/ListingCardHelper'
import { SuggestionModal } from '../search/SuggestionModal'
import { AddListingButton } from './AddListingButton'
import { ListingRows } from './ListingRows'
import { CRITERIA_SECTION_HEIGHT, ListTop } from './ListTop'
import { createListMovement } from './listMovement'
import { Notices } from './Notices'
import { hasTab } from './StatusTabs'
import { useDegradedListings } from './useDegradedListings'
import { useListings } from './useListings'
import { useListingsSearch } from './useListingsSearch'

const { draft } = referenceData.statusCodes

/** Returns the ID of the listing on which the agent last ran an action. Resets it when the agent leaves. */
function useMarkedListing() {
  const { listingActionId, setListingActionId } = useListingsManagement()
  useFocusEffect(useCallback(() => () => setListingActionId(null), [setListingActionId]))
  return listingActionId
}

/** Returns the handlers for the cards. They never change, so that the cards don't render again. */
function useCardHandlers(onAction: ReturnType<typeof useListingActions>['onAction'], select?: (id: string) => void) {
  const openOverview = useOpenOverview()
  const { openDraft } = useEditors()
  const [sheetListing, setSheetListing] = useState<Listing | null>(null)
  const onPressItem = useEffectEvent((listing: Listing) => {
    if (select) return select(listing.id)
    if (listing.status?.code === draft) return openDraft(listing)
    openOverview({ id: listing.id, title: ListingCardHelper.getTitle(listing) })
  })
  const onLongPressItem = useEffectEvent((listing: Listing) => {
    if (sheetActionsOf(listing, 'myListings').length > 0) setSheetListing(listing)
  })
  const act = useEffectEvent(onAction)
  const [handlers] = useState({ onPressItem, onLongPressItem, onAction: act })
  return { handlers, sheetListing, closeSheet: () => setSheetListing(null) }
}

interface NoListingsProps {
  isNarrowed: boolean
  /** Whether the agent has no listings at all, whatever their status. */
  hasNone: boolean
}

function NoListings({ isNarrowed, hasNone }: NoListingsProps) {
  const canAdd = useUser().user?.permissions?.listing?.canCreateListing === true
  const text = isNarrowed ? 'listings_not_found' : hasNone && canAdd ? 'listings_none_yet' : 'listings_empty'
  return (
    <View style={styles.empty}>
      <Icon iconName={isNarrowed ? 'search_no_result' : 'list_outline'} style={styles.glyph} />
      <Text style={styles.text}>{translate(text)}</Text>
    </View>
  )
}

/** Shown instead of the list while there are no rows. */
function ListPlaceholder({ error, retry }: { error: unknown; retry: () => void }) {
  if (!error) return <LoadingSection />
  if (VerifyAccountExpired(error)) return <ExpiredAccount />
  return (
    <ErrorView
      title={translate('error_title')}
      description={ApolloHelper.getErrorMessage(error)}
      actionLabel={translate('try_again')}
      action={retry}
    />
  )
}

/** Lists the agent's listings, one status at a time. */
export function Listings() {
  const { top } = useSafeAreaInsets()
  const [movement] = useState(createListMovement)
  const searchState = useListingsSearch()
  const { statusCode, key, searchParams, filterParams } = searchState
  const loaded = useListings(searchState.variables, key)
  const { listings, error, total, reload } = loaded
  const onExpired = () => void reload()

  const isNarrowed = Boolean(searchParams) || Object.keys(filterParams ?? {}).length > 0
  const hasNone = loaded.totals !== undefined && [...loaded.totals].every(([code, count]) => !count || !hasTab(code))
  const { degradedListings, verifyDegradeListing } = useDegradedListings({
    statusCode,
    total: isNarrowed ? undefined : total,
    onExpired
  })
  const [isNoticeRead, setNoticeRead] = useState(false)
  const marked = useMarkedListing()
  const reloadAll = () => {
    void reload()
    void verifyDegradeListing()
  }
  useListingsChanged(reloadAll)
  useOnAppReturn(reloadAll)
  const actions = useListingActions(onExpired)
  const bulk = useBulkActions({ listings, statusCode, onExpired })
  const cards = useCardHandlers(actions.onAction, bulk.isOn ? bulk.onPressItem : undefined)

  useEffect(() => Analytics.logScreen(AnalyticsString.event.viewScreen, AnalyticsString.screen.listings), [])
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new list starts at the top
  useLayoutEffect(() => movement.reset(), [key, movement])

  const spacer = { height: bulk.isOn ? 0 : CRITERIA_SECTION_HEIGHT }
  return (
    <RootView>
      {bulk.isOn ? <BulkActionHeader bulk={bulk} /> : <View style={{ height: top }} />}
      <View style={styles.content}>
        {bulk.isOn ? null : (
          <ListTop
            searchState={searchState}
            totals={loaded.totals}
            movement={movement}
            onPressMoreAction={bulk.isOffered ? bulk.openSheet : undefined}
          />
        )}
        {listings ? (
          <ListingRows
            key={key}
            listings={listings}
            marked={marked}
            bulk={bulk}
            movement={movement}
            handlers={cards.handlers}
            header={
              <>
                <View style={spacer} />
                {bulk.isOn || isNarrowed ? null : (
                  <Notices
                    degradedListings={degradedListings}
                    isRequiredLocationUpdate={loaded.isRequiredLocationUpdate}
                    isRead={isNoticeRead}
                    onRead={() => setNoticeRead(true)}
                  />
                )}
              </>
            }
            whenEmpty={<NoListings isNarrowed={isNarrowed} hasNone={hasNone} />}
            hasMore={Boolean(loaded.nextPageToken)}
            hasFailed={Boolean(error)}
            fetchMore={loaded.fetchMore}
          />
        ) : (
          <>
            <View style={spacer} />
            <ListPlaceholder error={error} retry={loaded.retry} />
          </>
        )}
        {bulk.isOn || VerifyAccountExpired(error) ? null : <AddListingButton movement={movement} />}
      </View>
      <BulkActionFooter bulk={bulk} />
      <BulkActionDialogs bulk={bulk} />
      <ListingActionDialogs actions={actions} />
      <ListingActionSheet
        source="myListings"
        listing={cards.sheetListing}
        onAction={actions.onAction}
        onClose={cards.closeSheet}
      />
      <SuggestionModal
        searchBarOnSubmitEditing={searchState.searchBarOnSubmitEditing}
        searchBarOnClearPress={searchState.searchBarOnClearPress}
        suggestionRowOnPressItem={searchState.suggestionRowOnPressItem}
      />
    </RootView>
  )
}

const styles = StyleSheet.create({
  content: { flex: 1, overflow: 'hidden' },
  empty: { alignItems: 'center', gap: 12, padding: 48 },
  glyph: { fontSize: 64, color: Colors.badgeGray },
  text: { ...Fonts.weight300_16, textAlign: 'center', color: Colors.text02 }
})
