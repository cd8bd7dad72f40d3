import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { useTabLeave } from '../../../kit/hooks/useTabLeave'
import { useStore } from '../../../stores/StoreProvider'
import type { LeadsService } from '../stores/LeadsService'

type Narrowing = Pick<LeadsService, 'filters' | 'searchOptions'>

/** Compares only the selections, because each response replaces the whole `searchOptions`. */
const isSame = (one: Narrowing, other: Narrowing) =>
  one.filters === other.filters &&
  one.searchOptions.selectedListing === other.searchOptions.selectedListing &&
  one.searchOptions.selectedEnquirer === other.searchOptions.selectedEnquirer

/**
 * Returns a function that narrows the list temporarily, for a link or a listing. When the agent switches to another
 * tab, the previous filters and search are restored, unless the agent has changed them since.
 */
export function useLentList(): (narrow: () => void) => void {
  const { leads } = useStore()
  const lent = useRef<{ wanted: Narrowing; own: Narrowing }>(undefined)
  const isGivenBack = useRef(false)
  const narrowing = (): Narrowing => ({ filters: leads.filters, searchOptions: leads.searchOptions })

  useTabLeave(() => {
    if (!lent.current) return
    const { wanted, own } = lent.current
    lent.current = undefined
    if (!isSame(wanted, narrowing())) return
    isGivenBack.current = true
    void leads.narrow(own)
  })
  useFocusEffect(
    useCallback(() => {
      // Load again if restoring the list failed while the agent was elsewhere.
      if (isGivenBack.current && leads.hasLoadFailed) void leads.refreshLeads()
      isGivenBack.current = false
    }, [leads])
  )

  return narrow => {
    const now = narrowing()
    const own = lent.current && isSame(lent.current.wanted, now) ? lent.current.own : now
    narrow()
    const isNarrow = leads.isSearched || leads.totalFilterCount > 0
    lent.current = isNarrow ? { wanted: narrowing(), own } : undefined
  }
}
