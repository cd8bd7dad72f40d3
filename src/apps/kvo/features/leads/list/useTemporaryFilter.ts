import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { useTabLeave } from '../../../kit/hooks/useTabLeave'
import { useStore } from '../../../stores/StoreProvider'
import type { LeadsService } from '../stores/LeadsService'

type FilterState = Pick<LeadsService, 'filters' | 'searchOptions'>

/** Returns whether the filters and the search are the same. Ignores the rest of `searchOptions`, such as the count. */
const isSame = (one: FilterState, other: FilterState) =>
  one.filters === other.filters &&
  one.searchOptions.selectedListing === other.searchOptions.selectedListing &&
  one.searchOptions.selectedEnquirer === other.searchOptions.selectedEnquirer

/**
 * Returns a function that applies a filter temporarily, such as the filter of a deep link. When the agent switches to
 * another tab, the previous filters and search are restored, unless the agent has changed them since.
 */
export function useTemporaryFilter(): (applyFilter: () => void) => void {
  const { leads } = useStore()
  const temporary = useRef<{ applied: FilterState; previous: FilterState }>(undefined)
  const isRestored = useRef(false)
  const currentFilter = (): FilterState => ({ filters: leads.filters, searchOptions: leads.searchOptions })

  useTabLeave(() => {
    if (!temporary.current) return
    const { applied, previous } = temporary.current
    temporary.current = undefined
    if (!isSame(applied, currentFilter())) return
    isRestored.current = true
    void leads.restoreFilters(previous)
  })
  useFocusEffect(
    useCallback(() => {
      // Reload the list if restoring it failed while another tab was open.
      if (isRestored.current && leads.hasLoadFailed) void leads.refreshLeads()
      isRestored.current = false
    }, [leads])
  )

  return applyFilter => {
    const now = currentFilter()
    const previous = temporary.current && isSame(temporary.current.applied, now) ? temporary.current.previous : now
    applyFilter()
    const isNarrow = leads.isSearched || leads.totalFilterCount > 0
    temporary.current = isNarrow ? { applied: currentFilter(), previous } : undefined
  }
}
