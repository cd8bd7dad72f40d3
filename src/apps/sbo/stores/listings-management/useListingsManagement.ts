import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { createSharedState } from '../createSharedState'
import { useSuggestionUtils } from '../places/useSuggestionUtils'

/** Filter for the listings screen, set by other screens. */
export interface ListingsFilter {
  /** A text code, such as "ACT". */
  listingStatus: string
  listingId?: string | number
}

export type ListingsAction = 'upgrade' | 'reactivate' | 'offline' | 'delete' | 'duplicate' | 'readvertise' | 'extend'

/** Delay before listings are reloaded after a lost response, in ms. By then, the service has usually finished. */
const reloadDelay = 20_000

function useActions() {
  const [listingsAction, setListingsAction] = useState<ListingsAction>('upgrade')
  const [displayActionProgress, setDisplayActionProgress] = useState(false)
  const [listingActionId, setListingActionId] = useState<string | null>(null)
  const [updateListingDetail, setChangeCount] = useState(0)
  const [unconfirmedChanges, setUnconfirmedChanges] = useState(0)
  const [updatedStep, setUpdateStep] = useState<string | null>(null)
  const setUpdateListingDetail = useCallback(() => setChangeCount(count => count + 1), [])
  const reloadTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(reloadTimer.current), [])
  const reloadListingsLater = useCallback(() => {
    clearTimeout(reloadTimer.current)
    reloadTimer.current = setTimeout(() => {
      setUnconfirmedChanges(count => count + 1)
      setUpdateListingDetail()
    }, reloadDelay)
  }, [setUpdateListingDetail])
  return useMemo(
    () => ({
      /** The last action on a listing. Determines which success message is shown. */
      listingsAction,
      setListingsAction,
      /** Whether to show the message about the last action. */
      displayActionProgress,
      setDisplayActionProgress,
      /** ID of the listing that the last action changed. Cleared once the agent has seen the listing in the list. */
      listingActionId,
      setListingActionId,
      /** Counter that goes up whenever a listing changes. Read it through `useListingsChanged`. */
      updateListingDetail,
      setUpdateListingDetail,
      /** Number of changes to listings whose outcome is unknown, because the responses were lost. */
      unconfirmedChanges,
      /**
       * Call this after a lost response, when a listing may or may not have changed. Screens then reload after a delay.
       */
      reloadListingsLater,
      /** Last saved step of a listing editor. Cleared once the overview has tracked the edit in analytics. */
      updatedStep,
      setUpdateStep
    }),
    [
      listingsAction,
      displayActionProgress,
      listingActionId,
      updateListingDetail,
      setUpdateListingDetail,
      unconfirmedChanges,
      reloadListingsLater,
      updatedStep
    ]
  )
}

function useSearch() {
  const [suggestionMode, setSuggestionMode] = useState(false)
  const [suggestionSearchText, setSuggestionSearchText] = useState<string | null>(null)
  const [listingsFilter, updateListingsFilter] = useState<ListingsFilter | null>(null)
  return {
    /** Whether the search is open and covers the list. */
    suggestionMode,
    setSuggestionMode,
    /** Text in the search field, submitted or not. */
    suggestionSearchText,
    setSuggestionSearchText,
    /** Filter set by another screen. The listings screen applies the filter once it has loaded. */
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

/** State that the listing screens share: the last action and the search. */
export const [ListingsManagementProvider, useListingsManagement] = createSharedState(
  useManagement,
  'useListingsManagement must be used within a ListingsManagementProvider'
)
