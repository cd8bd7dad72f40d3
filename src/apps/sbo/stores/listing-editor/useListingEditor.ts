import { useCallback, useEffect, useMemo, useState } from 'react'
import { TempStore } from '../../base/quotes/TempStore'
import { createSharedState } from '../createSharedState'

interface ListingEditorState {
  /** ID of the current listing in the older listing editor, its upgrade screen and the overview. */
  listingId?: string
  /** Whether the agent is editing a single step, opened from another screen. */
  isEdit?: boolean
  /** Tells the screens that show the listing to reload it. */
  refreshDetail?: boolean
  /** The last saved step. */
  editedStep?: string
  /** Set when the agent leaves the editor with a new draft. The listings screen resets it. */
  onSavedDraft?: boolean
  /** Set when a new listing has gone online. The listings screen resets it. */
  onPublishedListing?: boolean
}

function useEditorState() {
  const [state, setState] = useState<ListingEditorState>({})
  /** Changes only the given properties. */
  const update = useCallback((more: ListingEditorState) => setState(current => ({ ...current, ...more })), [])
  const reset = useCallback((next: ListingEditorState | null) => setState(next ?? {}), [])
  // Clear the upgrades on sign-out, so that the next agent doesn't get them.
  useEffect(() => TempStore.getInstance().clearUpgrades, [])
  return useMemo(() => ({ ...state, update, reset }), [state, update, reset])
}

/** State that the older listing editor shares with the screens around it. */
export const [ListingEditorContextProvider, useListingEditor] = createSharedState(useEditorState)
