import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { useTabLeft } from '../../../kit/hooks/useTabLeft'
import { useStore } from '../../../stores/StoreProvider'
import type { LeadsService } from '../stores/LeadsService'

type Narrowing = Pick<LeadsService, 'filters' | 'searchOptions'>

/** Each answer replaces the search's options, but not what was chosen in them. */
const isSame = (one: Narrowing, other: Narrowing) =>
  one.filters === other.filters &&
  one.searchOptions.selectedListing === other.searchOptions.selectedListing &&
  one.searchOptions.selectedEnquirer === other.searchOptions.selectedEnquirer

/**
 * Gives what narrows the list for a link or a listing. Once the agent chooses another tab, the list is theirs again, as
 * it was before, unless they have narrowed it in another way since.
 */
export function useLentList(): (narrow: () => void) => void {
  const { leads } = useStore()
  const lent = useRef<{ wanted: Narrowing; own: Narrowing }>(undefined)
  const isGivenBack = useRef(false)
  const narrowing = (): Narrowing => ({ filters: leads.filters, searchOptions: leads.searchOptions })

  useTabLeft(() => {
    if (!lent.current) return
    const { wanted, own } = lent.current
    lent.current = undefined
    if (!isSame(wanted, narrowing())) return
    isGivenBack.current = true
    void leads.narrow(own)
  })
  useFocusEffect(
    useCallback(() => {
      // The agent has not seen that fail.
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
