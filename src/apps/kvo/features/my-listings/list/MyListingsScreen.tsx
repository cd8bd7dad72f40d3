import { VerifiedAgentCardSize } from '@feature/verified-agent/card/kinds'
import { injectViewId } from '@platform/react/injectViewId'
import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { CardMoves, useCardMoves } from '@vimble/front/CardPressGuard'
import { LongList, type LongListHandle } from '@vimble/list/LongList'
import { useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useCallback, useRef } from 'react'
import { RefreshControl, StatusBar, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { VERIFIED_AGENT_PAGE } from '../../../base/constants/agentVerification'
import { EDIT_PROFILE } from '../../../base/constants/screenNames'
import { useCollapsibleHeader, useShowHeaderWithoutList } from '../../../base/contexts/useCollapsibleHeader'
import { knownScreens } from '../../../base/navigation/knownScreens'
import { useMenu } from '../../../kit/menu/useMenu'
import { NewServerErrorView } from '../../../kit/message/NewServerErrorView'
import { ActivationAlert } from '../../../kit/notification-alert/ActivationAlert'
import { BOTTOM_TAB_HEIGHT, SNACKBAR_SPACE } from '../../../kit/tab-bar/bottomTabHeight'
import { Platform, useTheme } from '../../../kit/theme'
import { matchesQuery } from '../../../stores/listings/fetchListing'
import type { Listing, Row } from '../../../stores/listings/Listing'
import type { Listings } from '../../../stores/listings/Listings'
import { useStore } from '../../../stores/StoreProvider'
import { CardActions, useCardActions } from '../actions/CardActions'
import { ListingAvailabilityToolTip } from '../availability/ListingAvailabilityToolTip'
import { TipOverFirstCard, useFirstCardPosition } from '../availability/TipOverFirstCard'
import { ListCard } from '../card/ListCard'
import { useSingleValue } from '../card/useSingleValue'
import { QuickFilters } from '../filters/QuickFilters'
import { BulkActions } from '../selection/BulkActions'
import { MultiSelectHeader } from '../selection/MultiSelectHeader'
import { useSelectionToggle } from '../selection/useSelectionToggle'
import { Advertising } from './Advertising'
import { EmptyList } from './EmptyList'
import { GiveFeedback } from './GiveFeedback'
import { ListFooterComponent } from './ListFooterComponent'
import { ListHeaderComponent } from './ListHeaderComponent'
import { ListingSheets } from './ListingSheets'
import { ListPlaceholder } from './ListPlaceholder'
import { loadMoreRows } from './loadMoreRows'
import { NoFilteredListings } from './NoFilteredListings'
import { NoListings } from './NoListings'
import { OutageNotice } from './OutageNotice'
import { useMyListings } from './useMyListings'

const VerifiedAgentCard = lazyComponent(
  async () => (await import('../../../kit/verified-agent/VerifiedAgentCardWithModal')).VerifiedAgentCardWithModal,
  undefined,
  { isUnseen: true }
)

/** Index of this tab among those with a collapsible header. */
const tab = 1

const keyOf = (row: Row) => ('isAdvertising' in row ? 'advertising' : String(row.id))
const kindOf = (row: Row) => ('isAdvertising' in row ? 'advertising' : 'listing')

/** All listings of the agent, one status at a time. */
export function MyListingsScreen() {
  const list = useRef<LongListHandle<Row>>(null)
  const { setVisible, animate } = useCollapsibleHeader()
  const showTabs = useCallback(() => {
    setVisible(true, tab)
    animate(tab)
  }, [setVisible, animate])
  const scrollToTop = useCallback(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false })
    // Show the tab bar again. Scrolling normally does that, but an empty list can't be scrolled.
    showTabs()
  }, [showTabs])
  const loading = useMyListings(scrollToTop)
  const { listingStyle: styles } = useTheme()
  const { top } = useSafeAreaInsets()
  return (
    <ListingSheets>
      <CardActions>
        <View {...injectViewId('my-listings')} style={[styles.container, { paddingTop: top }]}>
          <StatusBar barStyle="dark-content" />
          <MultiSelectHeader />
          <QuickFilters onChangeFilter={loading.onChangeFilter} />
          <Rows ref={list} {...loading} />
          <ActivationAlert style={styles.alert} />
          <BulkActions onRefresh={loading.onRefresh} showTabs={showTabs} />
        </View>
      </CardActions>
    </ListingSheets>
  )
}

/**
 * Returns the parts of the loading state that the list needs, so that silent refreshes don't rerender the list. Must be
 * called in an observer.
 */
const useLoadingState = (listings: Listings) =>
  useSingleValue(() => {
    const { error, hasMoreData, loaded, loading, isFreshRefresh } = listings.fetchInfo
    const isFreshLoad = loading && isFreshRefresh
    const isEmpty = listings.getDataSource().length === 0
    return {
      hasFailed: Boolean(error),
      hasMoreData,
      isFreshLoad,
      areRowsOutdated: isFreshLoad && !matchesQuery(listings),
      isLoadingRows: !loaded || isFreshLoad || (isEmpty && loading)
    }
  }, [listings])

interface RowsProps extends ReturnType<typeof useMyListings> {
  ref: React.Ref<LongListHandle<Row>>
}

const Rows = observer(({ ref, refreshing, onRefresh, onChangeFilter }: RowsProps) => {
  const { listings, listingCards, listingIssues, features } = useStore()
  const { listingStyle: styles } = useTheme()
  const { spacing } = useVimble()
  const bottomPadding = useSafeAreaInsets().bottom + BOTTOM_TAB_HEIGHT + SNACKBAR_SPACE
  const { onScroll, onScrollEndDrag, onContentSizeChange } = useCollapsibleHeader()
  const menu = useMenu()
  const actions = useCardActions()
  const toggleListingSelection = useSelectionToggle()
  const { translateY, onHeaderLayout, trackScroll } = useFirstCardPosition()
  const rows = listings.getDataSource({ hasAdvertisement: true })
  const moves = useCardMoves(rows)
  const { hasFailed, hasMoreData, isLoadingRows, isFreshLoad, areRowsOutdated } = useLoadingState(listings)

  const toggle = useCallback(
    ({ id }: Listing, position: number) => {
      if (listings.isMultiselectMode) toggleListingSelection(id, position, listings.selected.type)
      else listingCards.setExpanded(id, !listingCards.isExpanded(id))
    },
    [listings, listingCards, toggleListingSelection]
  )
  const openMenu = useCallback(
    (listing: Listing, from: View | null) => menu.show({ items: actions(listing).getMenuData(), from }),
    [menu, actions]
  )
  const renderItem = useCallback(
    ({ item, index }: { item: Row; index: number }) =>
      'isAdvertising' in item ? (
        <Advertising />
      ) : (
        <ListCard listing={item} position={index} onPress={toggle} onMorePress={openMenu} />
      ),
    [toggle, openMenu]
  )

  const renderVACard = () =>
    features.data['verified-agents-apps'] === true &&
    knownScreens.has(EDIT_PROFILE) && (
      <VerifiedAgentCard
        cardSize={VerifiedAgentCardSize.Large}
        pageTitle={VERIFIED_AGENT_PAGE.ListingManagement}
        style={{ marginTop: spacing('x4'), marginBottom: spacing('x2'), marginHorizontal: spacing('x2') }}
      />
    )
  const renderNoListings = () => {
    const common = { header: <ListHeaderComponent />, refreshing, onRefresh }
    const { isFiltersEnabled, isNarrowedByLink, searchText, totalListingsUnderSelectedStatusCode: total } = listings
    const isNarrowed =
      isFiltersEnabled || isNarrowedByLink || searchText !== '' || listingIssues.appliedFilterName !== ''
    const EmptyView = isNarrowed && total !== 0 ? NoFilteredListings : NoListings
    return <EmptyView {...common} onChangeFilter={onChangeFilter} />
  }

  // Pull-to-refresh keeps the rows, unless they belong to a previous query, for example to another status.
  const hasList = rows.length > 0 && (!isFreshLoad || (refreshing && !areRowsOutdated))
  useShowHeaderWithoutList(hasList, tab)
  if (!hasList) {
    if (isLoadingRows) {
      return (
        <EmptyList id="listings-loading" header={<ListHeaderComponent />} onRefresh={onRefresh}>
          <ListPlaceholder />
        </EmptyList>
      )
    }
    return hasFailed ? (
      <>
        <View style={styles.header}>
          <OutageNotice />
        </View>
        <NewServerErrorView onPressTryAgain={onRefresh} style={{ paddingBottom: bottomPadding }} />
      </>
    ) : (
      renderNoListings()
    )
  }
  return (
    <View style={styles.rows}>
      <CardMoves value={moves}>
        <LongList
          ref={ref}
          {...injectViewId('my-listings-list')}
          data={rows}
          keyExtractor={keyOf}
          getItemType={kindOf}
          renderItem={renderItem}
          ListHeaderComponent={
            <View onLayout={onHeaderLayout}>
              <ListHeaderComponent />
            </View>
          }
          ListFooterComponent={
            <>
              <ListFooterComponent />
              {!hasMoreData && (
                <>
                  {/* Above the list, this card would leave small phones no room for a listing. */}
                  {renderVACard()}
                  <GiveFeedback />
                </>
              )}
            </>
          }
          contentContainerStyle={{ paddingBottom: bottomPadding }}
          scrollEventThrottle={16}
          onScroll={event => {
            trackScroll(event)
            onScroll(tab)(event)
          }}
          onScrollEndDrag={onScrollEndDrag(tab)}
          onContentSizeChange={onContentSizeChange(tab)}
          onEndReachedThreshold={1}
          onEndReached={() => void loadMoreRows(listings)}
          refreshControl={
            Platform.platform === 'web' ? undefined : <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />
          }
        />
      </CardMoves>
      <TipOverFirstCard translateY={translateY}>
        <ListingAvailabilityToolTip />
      </TipOverFirstCard>
    </View>
  )
})
