import { useListingsNews } from '@core/host-bridge/useListingsNews'
import { useAppStateUtils } from '@platform/useAppStateUtils'
import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import { ProductTypes } from '../../../base/constants/adProducts'
import { COUNTRY, Countries } from '../../../base/constants/build'
import { EntitlementProductKey } from '../../../base/constants/entitlements'
import type { LIST } from '../../../base/constants/screenNames'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import { useLeadsNews } from '../../../kit/hooks/useLeadsNews'
import type { Query } from '../../../kit/links/parseQuery'
import type { AppStore } from '../../../stores/AppStore'
import { MessageType } from '../../../stores/ad-products/helpMessages'
import { change } from '../../../stores/change'
import type { FetchOptions } from '../../../stores/listings/fetchListing'
import { useStore } from '../../../stores/StoreProvider'
import { rereadRanks } from '../rank/useRank'
import { forgetReportedListings } from './reportedListings'

/** What the cards and the header show beside the listings. Without it, they leave that out. */
function fetchCompanions(store: AppStore) {
  const { balanceCredit, entitlementEngine, featuredAgent, features, listingIssues, listings, promotedListingService } =
    store
  void balanceCredit.getAvailableCredit()
  void balanceCredit.fetchCreditInfo()
  void listingIssues.fetchAndUpdateListingIssues()
  void promotedListingService.fetchCampaignListingStatuses()
  void rereadRanks(store)
  if (COUNTRY === Countries.My) void listings.getLSOTAffectedListingIds()
  if (COUNTRY !== Countries.Th) void featuredAgent.fetchFeaturedAgentTypes()
  if (features.data['zephra-pro-sg'] && entitlementEngine.isDorvelleAppEntitlementEnabled) {
    void entitlementEngine.fetchEntitlementRules(EntitlementProductKey.ZephraPro)
  }
}

async function countStatus({ listings, auth }: AppStore): Promise<void> {
  const { turn } = auth
  const { displayedListingsCode: counted } = listings
  const count = await listings.getTotalListingsCountUnderStatus()
  // The agent may have gone on to another status.
  if (count === undefined || turn !== auth.turn || counted !== listings.displayedListingsCode) return
  change(listings, { totalListingsUnderSelectedStatusCode: count })
}

const { BoostV2, Boost, RankedSpotlight, Spotlight } = ProductTypes
const helpFor: Record<string, MessageType> = {
  [BoostV2]: MessageType.LastBoosted,
  [Boost]: MessageType.LastBoosted,
  [RankedSpotlight]: MessageType.LastSpotlighted,
  [Spotlight]: MessageType.LastSpotlighted
}

/** A notification that names listings by what was bought for them is explained. */
function explain(store: AppStore, query: Query) {
  const product = [query.ad_products].flat().find(each => each && helpFor[each])
  const type = product ? helpFor[product] : query.last_reposted ? MessageType.LastReposted : undefined
  if (type) store.listings.toggleNotificationHelpMessage(true, type)
}

function followLink(store: AppStore, query: Query) {
  const { listingIssues, listings } = store
  const isNotification = listings.isPressedOnNotification
  change(listings, { isDisplayedListingFromNotification: isNotification, isPressedOnNotification: false })
  listingIssues.resetListingIssuesFilter()
  listings.handleDeepLinkingQuery(query)
  if (isNotification) explain(store, query)
}

/** Reads the list and all that belongs to it: anew from its start, or what is shown without a sign of it. */
function read(store: AppStore, options: FetchOptions): Promise<void> {
  fetchCompanions(store)
  void countStatus(store)
  return store.listings.fetchListing(options)
}

/**
 * Keeps the agent's listings up to date while their tab is there, and follows links. Whoever comes from another tab
 * finds no link's choice any more, and the service's order; whoever comes back from a screen above finds every row in
 * its place.
 */
export function useMyListings(scrollToTop: () => void) {
  const store = useStore()
  const { listings } = store
  const navigation = useNavigation()
  const { key, params } = useRoute<ScreenRoute<typeof LIST>>()
  const { queryParams } = params ?? {}
  const [refreshing, setRefreshing] = useState(false)
  const followed = useRef<Query>(undefined)
  const isFromElsewhere = useRef(true)
  /** Not until the list has come as the visit wants it: news may ask for it again meanwhile. */
  const isOrderKept = useRef(false)

  useEffect(
    () =>
      navigation.addListener('state', ({ data: { state } }) => {
        if (state.routes[state.index]?.key !== key) isFromElsewhere.current = true
      }),
    [navigation, key]
  )

  useFocusEffect(
    useCallback(() => {
      const isOpening = isFromElsewhere.current
      isFromElsewhere.current = false
      const link = queryParams === followed.current ? undefined : queryParams
      followed.current = queryParams
      if (link) followLink(store, link)
      const isOther = link !== undefined || (isOpening && listings.leaveLink())
      const isNew = isOther || !listings.fetchInfo.loaded
      isOrderKept.current = !isOpening
      void read(store, isNew ? { fetchNew: true } : { isUpdate: true, isOrderKept: !isOpening }).then(() => {
        isOrderKept.current = true
      })
    }, [store, listings, queryParams])
  )

  const reread = useCallback(() => {
    if (navigation.isFocused()) void read(store, { isUpdate: true, isOrderKept: isOrderKept.current })
  }, [store, navigation])
  useAppStateUtils(reread)
  useListingsNews(reread)
  useLeadsNews(reread)

  const onRefresh = useCallback(async () => {
    setRefreshing(true)
    await read(store, { fetchNew: true })
    setRefreshing(false)
  }, [store])

  /** For whoever has changed what is shown, and loads it. */
  const onChangeFilter = useCallback(() => {
    change(listings, { isDisplayedListingFromNotification: false })
    forgetReportedListings(store)
    scrollToTop()
    void countStatus(store)
  }, [store, listings, scrollToTop])

  return { refreshing, onRefresh, onChangeFilter }
}
