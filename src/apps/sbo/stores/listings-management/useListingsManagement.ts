import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { createSharedState } from '../createSharedState'
import { useSuggestionUtils } from '../places/useSuggestionUtils'

/** Filter for the listings screen, set from outside. */
export interface ListingsFilter {
  /** A text code, such as "ACT". */
  listingStatus: string
  listingId?: string | number
}

export type ListingsAction = 'upgrade' | 'reactivate' | 'offline' | 'delete' | 'duplicate' | 'readvertise' | 'extend'

/** When to reload listings after a request without a response, in ms. By then, the service has usually finished. */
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
      /** The last action, which determines the message. */
      listingsAction,
      setListingsAction,
      /** Whether to show the message about the last action. */
      displayActionProgress,
      setDisplayActionProgress,
      /** The listing of the last action, until the agent has seen it in the list. */
      listingActionId,
      setListingActionId,
      /** Increases with every change of a listing. Read it through `useListingsChanged`. */
      updateListingDetail,
      setUpdateListingDetail,
      /** How many of those changes may not have happened. */
      unconfirmedChanges,
      /** Call this if a change may or may not have happened. Screens then reload after a while. */
      reloadListingsLater,
      /** The editor step saved last, until the overview has reported it. */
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
    /** Whether the search covers the list. */
    suggestionMode,
    setSuggestionMode,
    /** Text in the search field, submitted or not. */
    suggestionSearchText,
    setSuggestionSearchText,
    /** Kept until the listings screen has loaded and applies it. */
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
