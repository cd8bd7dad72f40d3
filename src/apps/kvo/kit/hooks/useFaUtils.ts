import { COUNTRY, Countries } from '../../base/constants/build'
import { FeaturedAgentTabKeys } from '../../stores/featured-agent/keys'
import { useStore } from '../../stores/StoreProvider'

export function useFaUtils() {
  const store = useStore()
  /** Reloads the slots of the open featured agent tab, and the search results that may cover them. */
  const fetchOpenSlots = () => {
    const { featuredAgent } = store
    const tabKey = featuredAgent.tabsConfig.TABS[featuredAgent.activeTabIndex]?.tabKey ?? FeaturedAgentTabKeys.Condo
    featuredAgent.fetchSlots(tabKey, tabKey === FeaturedAgentTabKeys.Active ? 'booking' : 'listing')
    if (featuredAgent.searchData) void featuredAgent.searchPropertySlot()
  }
  /** Reloads the credits and the slots of the open featured agent tab. Does nothing in Thailand. */
  const fetchFaData = () => {
    if (COUNTRY === Countries.Th) return
    void store.balanceCredit.fetchCreditInfo()
    fetchOpenSlots()
  }
  return { fetchFaData, fetchOpenSlots }
}
