import { useEffectEvent } from '@platform/useEffectEvent'
import { useReturnToApp } from '@platform/useReturnToApp'
import { useIsFocused } from '@react-navigation/native'
import type { LeadRecord } from '@service/lead-management/LeadRecord'
import { comparer, reaction, when } from 'mobx'
import { useCallback, useEffect, useRef, useState } from 'react'
import { DeviceEventEmitter } from 'react-native'
import { INITIAL_FILTER_DATA, LEADS_MISSED_EVENT_ID, NEW_LEAD_EVENT_ID } from '../../../base/constants/leads'
import { useIsTabSelected } from '../../../kit/hooks/useIsTabSelected'
import type { AppStore } from '../../../stores/AppStore'
import { useStore } from '../../../stores/StoreProvider'
import {
  checkIfLeadMatchesEnquirerSearch,
  checkIfLeadMatchesFilter,
  checkIfLeadMatchesListingSearch
} from '../model/matching'

/** Whether a new lead may belong to the list with its current filters and search. */
export function belongsToList({ leads }: Pick<AppStore, 'leads'>, lead: LeadRecord): boolean {
  // Ignore `searchText`: what is being typed doesn't narrow the list yet.
  const { filters, searchOptions } = leads
  const { selectedTitle: searchedTitle } = searchOptions
  if (searchedTitle) {
    return checkIfLeadMatchesEnquirerSearch(lead, searchedTitle) || checkIfLeadMatchesListingSearch(lead, searchedTitle)
  }
  return comparer.structural(filters, INITIAL_FILTER_DATA) || checkIfLeadMatchesFilter(lead, filters)
}

/**
 * Announces leads that arrive while the list is visible. The list itself only changes once the agent asks for the new
 * leads. On return to the tab, new leads and changes made elsewhere are loaded at once.
 */
export function useNewLeads(refresh: () => Promise<void>) {
  const store = useStore()
  const isFocused = useIsFocused()
  const isTabSelected = useIsTabSelected()
  const [hasNewLead, setNewLead] = useState(false)
  const needsRefresh = useRef(false)

  const announceNewLeads = () => {
    // Update an empty list at once, because nothing can move.
    if (store.leads.data.length > 0) setNewLead(true)
    else void showNewLeads()
  }
  const checkForNewLeads = async () => {
    if (await store.leads.updateNewest()) announceNewLeads()
  }
  const handleNewLeadEvent = useEffectEvent((lead: LeadRecord) => {
    if (!isTabSelected()) needsRefresh.current = true
    else if (belongsToList(store, lead)) announceNewLeads()
  })
  const handleMissedLeads = useEffectEvent(async () => {
    if (!isTabSelected()) {
      needsRefresh.current = true
      return
    }
    // A list that is still loading may have been requested before these leads came.
    await when(() => !store.leads.isListLoading)
    await checkForNewLeads()
  })
  useEffect(() => {
    const subscriptions = [
      DeviceEventEmitter.addListener(NEW_LEAD_EVENT_ID, lead => handleNewLeadEvent(lead)),
      DeviceEventEmitter.addListener(LEADS_MISSED_EVENT_ID, () => handleMissedLeads())
    ]
    return () => {
      for (const subscription of subscriptions) subscription.remove()
    }
  }, [])
  // A list with other filters already includes the new leads.
  useEffect(
    () =>
      reaction(
        () => store.leads.appliedFilter,
        isNewList => isNewList && setNewLead(false)
      ),
    [store]
  )

  const showNewLeads = useCallback(() => {
    needsRefresh.current = false
    setNewLead(false)
    return refresh()
  }, [refresh])
  const loadMissedLeads = useEffectEvent(() => {
    if (needsRefresh.current) void showNewLeads()
    else void checkForNewLeads()
  })
  useEffect(() => {
    if (isFocused) loadMissedLeads()
  }, [isFocused])
  useReturnToApp(
    useCallback(() => {
      if (isFocused) loadMissedLeads()
    }, [isFocused])
  )
  return { hasNewLead, showNewLeads }
}
