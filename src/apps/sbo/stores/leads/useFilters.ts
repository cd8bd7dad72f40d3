import { useCallback, useMemo, useState } from 'react'
import { FILTER_INITIAL_STATE } from './filterOptions'
import { calFilterCounter, filterParamsOf } from './filterParams'

export function useFilters() {
  const [filterState, setFilterState] = useState(FILTER_INITIAL_STATE)
  const filterParams = useMemo(() => filterParamsOf(filterState), [filterState])
  const clearFiltersContext = useCallback(() => setFilterState(FILTER_INITIAL_STATE), [])
  return {
    filterState,
    setFilterState,
    filterParams,
    filterCounter: calFilterCounter(filterState),
    clearFiltersContext
  }
}
