import { useApolloClient } from '@apollo/client/react'
import { sendChange } from '@core/network/sendChange'
import { useCallback, useState } from 'react'
import { createSharedState } from '../createSharedState'
import { isOutcomeUnknown } from '../payments/isOutcomeUnknown'
import { LEAD_DETAILS_QUERY, READ_LEAD_MUTATION } from './leadQueries'
import { noSearch, searchParams, searchTabs } from './searchPreferences'
import { useFilters } from './useFilters'
import { useGetLeadCount } from './useGetLeadCount'
import { useGetLeadDetails } from './useGetLeadDetails'
import { useGetLeads } from './useGetLeads'
import { useQueryWithDebounce } from './useQueryWithDebounce'

/** State of the lead search, with its text, results and selection. */
function useSearch() {
  const [searchText, handelSearchText] = useState('')
  const [searchPreferences, handelSearchPreferences] = useState(noSearch)
  const [isSuggestionModalVisible, setVisible] = useState(false)
  const {
    data: searchDataResult,
    foundText,
    loading,
    loaded,
    error,
    debouncedQuery,
    clearSearchData
  } = useQueryWithDebounce()

  const handelchangeSearchTab = useCallback(
    (tabIndex: number) => handelSearchPreferences(now => ({ ...now, tabIndex, tabKey: searchTabs[tabIndex]! })),
    []
  )
  const showSuggestionModal = useCallback(() => setVisible(true), [])
  const hideSuggestionModal = useCallback(() => setVisible(false), [])

  return {
    searchText,
    handelSearchText,
    searchPreferences,
    handelSearchPreferences,
    handelchangeSearchTab,
    isSuggestionModalVisible,
    showSuggestionModal,
    hideSuggestionModal,
    searchDataResult,
    foundText,
    isSearchLoading: loading,
    isSearchLoaded: loaded,
    searchError: error,
    debouncedQuery,
    clearSearchData
  }
}

function useLeads() {
  const client = useApolloClient()
  const count = useGetLeadCount()
  const details = useGetLeadDetails()
  const filters = useFilters()
  const search = useSearch()
  const list = useGetLeads({ ...filters.filterParams, ...searchParams(search.searchPreferences) })

  const { fetchLeadCount } = count
  const { updateLeadSections } = list
  /** Marks a lead as read once the service confirms it, and updates the badge. */
  const mutateReadLead = useCallback(
    async ({ leadId }: { leadId: string }) => {
      const variables = { input: { leadList: [leadId] } }
      const { outcome } = await sendChange({
        send: () => client.mutate({ mutation: READ_LEAD_MUTATION, variables, fetchPolicy: 'no-cache' }),
        isDone: async () => {
          const query = LEAD_DETAILS_QUERY(false)
          const { data } = await client.query({ query, variables: { id: leadId }, fetchPolicy: 'no-cache' })
          return data?.leadV2?.isRead === true
        },
        isOutcomeUnknown: isOutcomeUnknown
      })
      // After a failure, the lead stays unread until it is opened again.
      if (outcome === 'done') updateLeadSections(leadId)
      await fetchLeadCount()
    },
    [client, updateLeadSections, fetchLeadCount]
  )

  return { ...count, ...details, ...filters, ...search, ...list, mutateReadLead }
}

/** Everything about the agent's leads: list, filters, search, details and count. */
export const [LeadManagementProvider, useLeadManagement] = createSharedState(
  useLeads,
  'useLeadManagement must be used within a LeadManagementProvider'
)
