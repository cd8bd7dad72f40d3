import { useApolloClient } from '@apollo/client/react'
import { useCallback, useEffect, useMemo, useState } from 'react'
import { apolloClientLogger } from '../../base/graphql/apolloClientLogger'
import { debounce } from '../../base/requests/debounce'
import { useLatestRequest } from '../../base/requests/latestRequest'
import { AUTOCOMPLETE_QUERY } from './AUTOCOMPLETE_QUERY'
import { levelOf, type Place, type Suggestion } from './Suggestion'

/** Debounce time of the search, in ms. */
const searchDelay = 1000

interface Search {
  data: Place[]
  /** The text that the places were found for. */
  foundText?: string
  error: unknown
  loading: boolean
  loaded: boolean
}

const nothing: Search = { data: [], error: null, loading: false, loaded: false }

export function useDebouncedSearch() {
  const client = useApolloClient()
  const ifLatest = useLatestRequest()
  const [search, setSearch] = useState(nothing)

  const clear = useCallback(() => {
    ifLatest.discard()
    setSearch(nothing)
  }, [ifLatest])
  const query = useCallback(
    async (variables: { keyword: string }) => {
      if (!variables.keyword) return clear()
      setSearch(({ data, foundText }) => ({ ...nothing, data, foundText, loading: true }))
      try {
        const { data } = await ifLatest(
          client.query({ query: AUTOCOMPLETE_QUERY, variables, fetchPolicy: 'network-only' })
        )
        setSearch({ ...nothing, data: data?.autocomplete?.data ?? [], foundText: variables.keyword, loaded: true })
      } catch (error) {
        apolloClientLogger({ key: 'Autosuggestion debounceQuery', error })
        setSearch(({ data }) => ({ ...nothing, data, error, loaded: true }))
      }
    },
    [client, ifLatest, clear]
  )
  const debouncedQuery = useMemo(
    () => debounce((variables: { keyword: string }) => void query(variables), searchDelay),
    [query]
  )
  useEffect(() => debouncedQuery.cancel, [debouncedQuery])
  const clearSearchData = useCallback(() => {
    debouncedQuery.cancel()
    clear()
  }, [debouncedQuery, clear])

  return { ...search, query, debouncedQuery, clearSearchData }
}

/** Searches for the location of a property. Only the latest response counts. */
export function useAutosuggestionSearch() {
  const { data, foundText, error, loading, loaded, query, debouncedQuery, clearSearchData } = useDebouncedSearch()
  const [searchText, setSearchText] = useState('')
  const formattedSearchResult = useMemo(
    (): Suggestion[] =>
      searchText
        ? data.flatMap(place => {
            const level = levelOf(place)
            return level ? { ...place, level } : []
          })
        : [],
    [data, searchText]
  )
  const clearSearchInputData = useCallback(() => {
    clearSearchData()
    setSearchText('')
  }, [clearSearchData])
  return useMemo(
    () => ({
      searchDataResult: data,
      foundText,
      /** Error of the last search. After an error, the results still belong to an earlier text. */
      searchDataError: error,
      isSearchLoading: loading,
      isSearchLoaded: loaded,
      query,
      debouncedQuery,
      clearSearchData,
      clearSearchInputData,
      searchText,
      setSearchText,
      formattedSearchResult
    }),
    [
      data,
      foundText,
      error,
      loading,
      loaded,
      query,
      debouncedQuery,
      clearSearchData,
      clearSearchInputData,
      searchText,
      formattedSearchResult
    ]
  )
}
