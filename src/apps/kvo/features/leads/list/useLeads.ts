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
import { useTemporaryFilter } from './useTemporaryFilter'

/** Loads the agent's leads, and handles the route parameters of the tab. Returns a function that reloads them. */
export function useLeads(scrollToTop: () => void) {
  const { appState, downloadLeadsService, entitlementEngine, leads } = useStore()
  const { params } = useRoute<ScreenRoute<typeof LEADS>>()
  const navigation = useNavigation<ScreenNavigation>()
  const { formatMessage } = useLocalize()

  const translateSections = useCallback(() => leads.setFormatMessage(formatMessage), [leads, formatMessage])
  useEffect(translateSections, [translateSections])
  // After midnight, today's leads belong to yesterday.
  useAppStateUtils(translateSections)

  /**
   * Loads which lead features the agent can use. Also runs on a retry, so that a failure doesn't hide features for
   * good.
   */
  const loadEntitlements = useCallback(() => {
    void entitlementEngine.fetchEntitlementRules(EntitlementProductKey.LeadManagement)
    // Don't check again once there are seller leads: a failed request would hide them.
    if (!leads.hasSellerLeads) void leads.checkIfAgentHasSellerLeads()
  }, [entitlementEngine, leads])
  useEffect(loadEntitlements, [loadEntitlements])
  useEffect(
    () =>
      reaction(
        () => leads.isRetryDue,
        isDue => {
          if (!isDue) return
          loadEntitlements()
          void leads.fetchLeads(true)
        }
      ),
    [leads, loadEntitlements]
  )

  // The link to an exported file opens this tab.
  useEffect(
    () =>
      reaction(
        () => downloadLeadsService.downloadToken,
        token => token && void downloadLeadsService.fetchFile(),
        { fireImmediately: true }
      ),
    [downloadLeadsService]
  )

  const applyTemporaryFilter = useTemporaryFilter()
  /** Handles the route parameters. Each link brings a new object, even with the same values. Switching tabs doesn't. */
  const handleParams = useEffectEvent((routeParams: Routes[typeof LEADS]) => {
    const { leadId, listingId, linkParamsSource } = routeParams ?? {}
    const showsAllLeads = appState.isViewAllLeadsOnPress && (leads.isSearched || leads.totalFilterCount > 0)
    const filters = routeParams?.filters ?? (showsAllLeads ? [] : undefined)
    change(appState, { isViewAllLeadsOnPress: false })
    if (leadId) navigation.navigate(LEADS_DETAIL, { leadId, origin: linkParamsSource })
    if (!leadId && filters) {
      applyTemporaryFilter(() => {
        leads.clearSearch()
        void leads.setFilters(Object.assign({}, INITIAL_FILTER_DATA, ...filters), true)
      })
    } else if (!leadId && listingId) applyTemporaryFilter(() => void leads.getListingLeads(listingId))
    else {
      if (!leads.initialLoaded && !leads.isListLoading) void leads.fetchLeads(true)
      return
    }
    scrollToTop()
  })
  useEffect(() => handleParams(params), [params])

  return useCallback(() => {
    scrollToTop()
    loadEntitlements()
    return leads.refreshLeads()
  }, [leads, loadEntitlements, scrollToTop])
}
