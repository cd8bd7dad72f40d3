import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { createSharedState } from '../createSharedState'
import { useSuggestionUtils } from '../places/useSuggestionUtils'

/** What the page of listings is to show. */
export interface ListingsFilter {
  /** In the page's words, such as "ACT". */
  listingStatus: string
  listingId?: string | number
}

export type ListingsAction = 'upgrade' | 'reactivate' | 'offline' | 'delete' | 'duplicate' | 'readvertise' | 'extend'

/** By then a service has mostly done what it has not answered in time. */
const LATER = 20_000

function useActions() {
  const [listingsAction, setListingsAction] = useState<ListingsAction>('upgrade')
  const [displayActionProgress, setDisplayActionProgress] = useState(false)
  const [listingActionId, setListingActionId] = useState<string | null>(null)
  const [updateListingDetail, setNews] = useState(0)
  const [guessedNews, setGuessedNews] = useState(0)
  const [updatedStep, setUpdateStep] = useState<string | null>(null)
  const setUpdateListingDetail = useCallback(() => setNews(count => count + 1), [])
  const later = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(later.current), [])
  const expectListingNews = useCallback(() => {
    clearTimeout(later.current)
    later.current = setTimeout(() => {
      setGuessedNews(count => count + 1)
      setUpdateListingDetail()
    }, LATER)
  }, [setUpdateListingDetail])
  return useMemo(
    () => ({
      /** What was done last; it decides what is said of it. */
      listingsAction,
      setListingsAction,
      /** Something has just been done, and is said. */
      displayActionProgress,
      setDisplayActionProgress,
      /** The listing to which it was done, until the agent has seen it in the list. */
      listingActionId,
      setListingActionId,
      /** Rises with every change of a listing. Screens hear of it by `useListingsNews`. */
      updateListingDetail,
      setUpdateListingDetail,
      /** How many of those changes may never have happened. */
      guessedNews,
      /** Nobody knows yet whether a listing has changed: screens read it again in a while. */
      expectListingNews,
      /** The editor's step that was saved last, until the overview has reported it. */
      updatedStep,
      setUpdateStep
    }),
    [
      listingsAction,
      displayActionProgress,
      listingActionId,
      updateListingDetail,
      setUpdateListingDetail,
      guessedNews,
      expectListingNews,
      updatedStep
    ]
  )
}

function useSearch() {
  const [suggestionMode, setSuggestionMode] = useState(false)
  const [suggestionSearchText, setSuggestionSearchText] = useState<string | null>(null)
  const [listingsFilter, updateListingsFilter] = useState<ListingsFilter | null>(null)
  return {
    /** The search lies over the list. */
    suggestionMode,
    setSuggestionMode,
    /** What stands in its box, whether it was sent or not. */
    suggestionSearchText,
    setSuggestionSearchText,
    /** It waits until the page has loaded, which takes it down. */
    listingsFilter,
    updateListingsFilter
  }
}

function useManagement() {
  const actions = useActions()
  const search = useSearch()
  const suggestions = useSuggestionUtils()
  return { ...actions, ...search, ...suggestions }
}

/** By which the screens of listings tell each other what was done, and what the agent looks for. */
export const [ListingsManagementProvider, useListingsManagement] = createSharedState(
  useManagement,
  'useListingsManagement must be used within a ListingsManagementProvider'
)
