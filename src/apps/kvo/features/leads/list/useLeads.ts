import { useAppStateUtils } from '@platform/useAppStateUtils'
import { useEffectEvent } from '@platform/useEffectEvent'
import { useNavigation, useRoute } from '@react-navigation/native'
import { reaction } from 'mobx'
import { useCallback, useEffect } from 'react'
import { EntitlementProductKey } from '../../../base/constants/entitlements'
import { INITIAL_FILTER_DATA } from '../../../base/constants/leads'
import { type LEADS, LEADS_DETAIL } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { Routes, ScreenNavigation, ScreenRoute } from '../../../base/navigation/Routes'
import { change } from '../../../stores/change'
import { useStore } from '../../../stores/StoreProvider'
import { useLentList } from './useLentList'

/** Loads the agent's leads while their tab is there, and follows what opens it. */
export function useLeads(scrollToTop: () => void) {
  const { appState, downloadLeadsService, entitlementEngine, leads } = useStore()
  const { params } = useRoute<ScreenRoute<typeof LEADS>>()
  const navigation = useNavigation<ScreenNavigation>()
  const { formatMessage } = useLocalize()

  const nameSections = useCallback(() => leads.setFormatMessage(formatMessage), [leads, formatMessage])
  useEffect(nameSections, [nameSections])
  // A night may have passed, and today's leads are yesterday's.
  useAppStateUtils(nameSections)

  /** What the agent may see of leads. A request that fails must not hide it for good. */
  const readRights = useCallback(() => {
    void entitlementEngine.fetchEntitlementRules(EntitlementProductKey.LeadManagement)
    // Who has some keeps them, also when the service cannot tell.
    if (!leads.hasSellerLeads) void leads.checkIfAgentHasSellerLeads()
  }, [entitlementEngine, leads])
  useEffect(readRights, [readRights])
  useEffect(
    () =>
      reaction(
        () => leads.isRetryDue,
        isDue => {
          if (!isDue) return
          readRights()
          void leads.fetchLeads(true)
        }
      ),
    [leads, readRights]
  )

  // The link to a file opens this tab.
  useEffect(
    () =>
      reaction(
        () => downloadLeadsService.downloadToken,
        token => token && void downloadLeadsService.fetchFile(),
        { fireImmediately: true }
      ),
    [downloadLeadsService]
  )

  const lend = useLentList()
  /** Parameters are new with each opening, even if they say the same; a mere return brings none. */
  const follow = useEffectEvent((wanted: Routes[typeof LEADS]) => {
    const { leadId, listingId, linkParamsSource } = wanted ?? {}
    const isForAll = appState.isViewAllLeadsOnPress && (leads.isSearched || leads.totalFilterCount > 0)
    const filters = wanted?.filters ?? (isForAll ? [] : undefined)
    change(appState, { isViewAllLeadsOnPress: false })
    if (leadId) navigation.navigate(LEADS_DETAIL, { leadId, origin: linkParamsSource })
    if (!leadId && filters) {
      lend(() => {
        leads.clearSearch()
        void leads.setFilters(Object.assign({}, INITIAL_FILTER_DATA, ...filters), true)
      })
    } else if (!leadId && listingId) lend(() => void leads.getListingLeads(listingId))
    else {
      if (!leads.initialLoaded && !leads.isListLoading) void leads.fetchLeads(true)
      return
    }
    scrollToTop()
  })
  useEffect(() => follow(params), [params])

  return useCallback(() => {
    scrollToTop()
    readRights()
    return leads.refreshLeads()
  }, [leads, readRights, scrollToTop])
}
