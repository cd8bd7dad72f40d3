import { useReturnToApp } from '@platform/app/useReturnToApp'
import { useEffectEvent } from '@platform/react/useEffectEvent'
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
  // Ignore `searchText`, because the list isn't filtered by it until the agent selects a suggestion.
  const { filters, searchOptions } = leads
  const { selectedTitle: searchedTitle } = searchOptions
  if (searchedTitle) {
    return checkIfLeadMatchesEnquirerSearch(lead, searchedTitle) || checkIfLeadMatchesListingSearch(lead, searchedTitle)
  }
  return comparer.structural(filters, INITIAL_FILTER_DATA) || checkIfLeadMatchesFilter(lead, filters)
}

/**
 * Returns whether there are new leads that the list doesn't show yet, and a function that loads them. While the agent
 * looks at the list, new leads aren't added automatically, because the rows would move.
 */
export function useNewLeads(refresh: () => Promise<void>) {
  const store = useStore()
  const isFocused = useIsFocused()
  const isTabSelected = useIsTabSelected()
  const [hasNewLead, setNewLead] = useState(false)
  const needsRefresh = useRef(false)

  const announceNewLeads = () => {
    // If the list is empty, load new leads at once. Otherwise, only announce them, so that the rows don't move.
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
    // Wait for the current request first, because it may have been sent before these leads arrived.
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
  // Hide the button for new leads when the filters change, because the reloaded list includes them.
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
