import { useEffectEvent } from '@platform/useEffectEvent'
import { useIsFocused } from '@react-navigation/native'
import type { LeadRecord } from '@service/lead-management/LeadRecord'
import { comparer } from 'mobx'
import { useEffect, useRef, useState } from 'react'
import { DeviceEventEmitter } from 'react-native'
import { INITIAL_FILTER_DATA, NEW_LEAD_EVENT_ID } from '../../../base/constants/leads'
import type { AppStore } from '../../../stores/AppStore'
import { useStore } from '../../../stores/StoreProvider'
import {
  checkIfLeadMatchesEnquirerSearch,
  checkIfLeadMatchesFilter,
  checkIfLeadMatchesListingSearch
} from '../model/matching'
import { refreshAfterLead } from './refreshAfterLead'

/** Whether the list, as it is filtered and searched now, is worth loading again. */
export function belongsToList({ leads }: Pick<AppStore, 'leads'>, lead: LeadRecord): boolean {
  const { filters, searchText } = leads
  if (searchText) {
    return checkIfLeadMatchesEnquirerSearch(lead, searchText) || checkIfLeadMatchesListingSearch(lead, searchText)
  }
  return comparer.structural(filters, INITIAL_FILTER_DATA) || checkIfLeadMatchesFilter(lead, filters)
}

/**
 * Tells that leads have come while the agent looks at the list; nothing moves until they want it. What came while
 * they were elsewhere is loaded when they come back.
 */
export function useNewLeads(refresh: () => void) {
  const store = useStore()
  const isFocused = useIsFocused()
  const [hasNewLead, setNewLead] = useState(false)
  const isBehind = useRef(false)

  const handleNewLeadEvent = useEffectEvent((lead: LeadRecord) => {
    if (!isFocused) {
      isBehind.current = true
      return
    }
    refreshAfterLead(store, lead)
    if (belongsToList(store, lead)) setNewLead(true)
  })
  useEffect(() => {
    const subscription = DeviceEventEmitter.addListener(NEW_LEAD_EVENT_ID, lead => handleNewLeadEvent(lead))
    return () => subscription.remove()
  }, [])

  const showNewLeads = () => {
    isBehind.current = false
    setNewLead(false)
    refresh()
  }
  const catchUp = useEffectEvent(() => {
    if (isBehind.current) showNewLeads()
  })
  useEffect(() => {
    if (isFocused) catchUp()
  }, [isFocused])
  return { hasNewLead, showNewLeads }
}
