import { useListingsNews } from '@core/host-bridge/useListingsNews'
import { useFocusEffect, useRoute } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import { ProductTypes } from '../../../base/constants/adProducts'
import { COUNTRY, Countries } from '../../../base/constants/build'
import type { LIST } from '../../../base/constants/screenNames'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import type { Query } from '../../../kit/links/parseQuery'
import { Platform } from '../../../kit/theme'
import type { AppStore } from '../../../stores/AppStore'
import { MessageType } from '../../../stores/ad-products/helpMessages'
import { change } from '../../../stores/change'
import { useStore } from '../../../stores/StoreProvider'
import { rereadRanks } from '../rank/useRank'
import { forgetReportedListings } from './reportedListings'

/** What the cards and the header show beside the listings. Without it, they leave that out. */
function fetchCompanions(store: AppStore) {
  const { balanceCredit, featuredAgent, listingIssues, listings, promotedListingService } = store
  void balanceCredit.getAvailableCredit()
  void balanceCredit.fetchCreditInfo()
  void listingIssues.fetchAndUpdateListingIssues()
  void promotedListingService.fetchCampaignListingStatuses()
  void rereadRanks(store)
  if (COUNTRY === Countries.My) void listings.getLSOTAffectedListingIds()
  if (COUNTRY !== Countries.Th) void featuredAgent.fetchFeaturedAgentTypes()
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

/** Loads the agent's listings while their tab is there, and follows links and what other screens have done. */
export function useMyListings(scrollToTop: () => void) {
  const store = useStore()
  const { listings } = store
  const { queryParams } = useRoute<ScreenRoute<typeof LIST>>().params ?? {}
  const [refreshing, setRefreshing] = useState(false)
  const isFirst = useRef(true)

  useEffect(() => {
    if (queryParams) {
      const isNotification = listings.isPressedOnNotification
      change(listings, { isDisplayedListingFromNotification: isNotification, isPressedOnNotification: false })
      store.listingIssues.resetListingIssuesFilter()
      listings.handleDeepLinkingQuery(queryParams)
      if (isNotification) explain(store, queryParams)
    }
    void listings.fetchListing({ fetchNew: true })
    void countStatus(store)
  }, [store, listings, queryParams])

  useFocusEffect(
    useCallback(() => {
      if (isFirst.current) fetchCompanions(store)
      // Browsers have no pulling down.
      else if (Platform.platform === 'web') {
        fetchCompanions(store)
        void listings.fetchListing({ isUpdate: true })
      }
      isFirst.current = false
    }, [store, listings])
  )

  const onRefresh = useCallback(async () => {
    setRefreshing(true)
    fetchCompanions(store)
    void countStatus(store)
    await listings.fetchListing({ fetchNew: true })
    setRefreshing(false)
  }, [store, listings])

  /** For whoever has changed what is shown, and loads it. */
  const onChangeFilter = useCallback(() => {
    change(listings, { isDisplayedListingFromNotification: false })
    forgetReportedListings(store)
    scrollToTop()
    void countStatus(store)
  }, [store, listings, scrollToTop])

  useListingsNews(() => {
    void countStatus(store)
    void listings.fetchListing({ isUpdate: true })
    void store.listingIssues.fetchAndUpdateListingIssues()
  })
  return { refreshing, onRefresh, onChangeFilter }
}
