import { useAppStateUtils } from '@platform/app/useAppStateUtils'
import { useEffectEvent } from '@platform/react/useEffectEvent'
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
  // Update section titles such as "Today" when the app returns to the foreground, because the day may have changed.
  useAppStateUtils(translateSections)

  /**
   * Loads the lead features that the agent can use. Also called on a retry, so that features don't stay hidden after a
   * failure.
   */
  const loadEntitlements = useCallback(() => {
    void entitlementEngine.fetchEntitlementRules(EntitlementProductKey.LeadManagement)
    // Don't check again once we know that the agent has seller leads: a failed request would reset `hasSellerLeads`.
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

  // Download exported leads here, because the link to the file opens this tab.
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
  /** Handles the route parameters whenever a link opens the tab, even if their values haven't changed. */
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
