import { useApolloClient } from '@apollo/client/react'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useEffect, useMemo, useRef, useState } from 'react'
import { VerifyAccountExpired } from '../../base/errors/VerifyAccountExpired'
import { DateFormatter } from '../../base/formats/DateFormatter'
import { queryReadableRows } from '../../base/graphql/queryReadableRows'
import { useLatestRequest } from '../../base/requests/latestRequest'
import { useOnAppReturn } from '../../base/requests/useOnAppReturn'
import { useUser } from '../../stores/user/useUser'
import { CREDIT_USAGE_QUERY, type CreditUsage } from './CREDIT_USAGE_QUERY'
import { defaultFilters, type FiltersState } from './FiltersState'

export interface DateSection {
  title: string
  data: CreditUsage[]
}

interface LoadedUsage {
  /** The filters with which the first page was loaded, reused for further pages. */
  usedFilters: FiltersState
  rawData: CreditUsage[]
  /** Whether only the first page has loaded. */
  isFirst: boolean
  nextPageToken?: string | null
}

interface State {
  filters?: FiltersState
  loaded?: LoadedUsage
  error?: unknown
}

/** Groups the records by date, in the order in which the dates first appear. */
export function dateSections(records: readonly CreditUsage[]): DateSection[] {
  const sections = new Map<string, CreditUsage[]>()
  for (const record of records) {
    const title = DateFormatter.formatDate(record.date)
    const section = sections.get(title)
    if (section) section.push(record)
    else sections.set(title, [record])
  }
  return [...sections].map(([title, data]) => ({ title, data }))
}

/** Loads the credit usage page by page. Ignores late responses for other filters. */
export function useCreditUsage(filters?: FiltersState) {
  const client = useApolloClient()
  const ifLatest = useLatestRequest()
  const withListing = useUser().user?.featureToggle?.isListingManagementV3AppEnabled === true
  const [state, setState] = useState<State>({ filters })
  const isRequesting = useRef(false)
  const { loaded, error }: State = state.filters === filters ? state : {}

  async function requestPage(
    usedFilters: FiltersState,
    page = '1',
    before: CreditUsage[] = [],
    previous?: LoadedUsage
  ) {
    isRequesting.current = true
    try {
      const query = CREDIT_USAGE_QUERY(withListing)
      const options = { query, variables: { ...usedFilters, page }, fetchPolicy: 'no-cache' } as const
      const list = await ifLatest(queryReadableRows(client, options, loaded => loaded?.creditUsage))
      const rawData = [...before, ...(list?.data ?? [])]
      const nextPageToken = list?.pagination?.nextPageToken
      setState({ filters, loaded: { usedFilters, rawData, isFirst: page === '1', nextPageToken } })
    } catch (reason) {
      // Copy the records, so that the list calls `fetchMoreCreditUsage` again. Calls during this request were ignored.
      const kept = previous && { ...previous, rawData: [...previous.rawData] }
      setState(kept && !VerifyAccountExpired(reason) ? { filters, loaded: kept } : { filters, error: reason })
    }
    isRequesting.current = false
  }

  const currentFilters = () => {
    const selectedFilters = filters ?? defaultFilters()
    // Always set an end date. Otherwise, new usage would push entries onto the next page, and repeat them.
    return { ...selectedFilters, dateTo: selectedFilters.dateTo ?? new Date().toISOString() }
  }
  const fetchCreditUsage = useEffectEvent(() => {
    setState({ filters })
    void requestPage(currentFilters())
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: reload when the filters change
  useEffect(() => fetchCreditUsage(), [filters])

  // Only reload if a single page is loaded. With more pages, the agent would lose their scroll position.
  useOnAppReturn(() => {
    if (error) fetchCreditUsage()
    else if (loaded?.isFirst && !isRequesting.current) void requestPage(currentFilters(), '1', [], loaded)
  })

  const fetchMoreCreditUsage = () => {
    if (loaded?.nextPageToken && !isRequesting.current)
      void requestPage(loaded.usedFilters, loaded.nextPageToken, loaded.rawData)
  }
  const rawData = loaded?.rawData
  const formattedData = useMemo(() => rawData && dateSections(rawData), [rawData])

  return {
    creditUsage: { rawData, formattedData },
    loading: !loaded && !error,
    error,
    accountExpired: VerifyAccountExpired(error),
    nextPageToken: loaded?.nextPageToken,
    fetchCreditUsage,
    fetchMoreCreditUsage
  }
}
