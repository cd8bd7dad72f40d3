import { useCallback, useEffect, useMemo, useState } from 'react'
import { TempStore } from '../../base/quotes/TempStore'
import { createSharedState } from '../createSharedState'

interface ListingEditorState {
  /** The listing that the older editor, its upgrade screen and the overview work on. */
  listingId?: string
  /** One step of the listing is changed, above the screen that has opened it. */
  isEdit?: boolean
  /** The listing has changed: whoever shows it reads it again. */
  refreshDetail?: boolean
  /** The step that was saved last. */
  editedStep?: string
  /** The agent has left the editor with a new draft; the listings take it down. */
  onSavedDraft?: boolean
  /** The same after a new listing has gone online. */
  onPublishedListing?: boolean
}

function useEditorState() {
  const [state, setState] = useState<ListingEditorState>({})
  /** Changes the given members alone. */
  const update = useCallback((more: ListingEditorState) => setState(current => ({ ...current, ...more })), [])
  const reset = useCallback((next: ListingEditorState | null) => setState(next ?? {}), [])
  // The next agent finds nothing of this one's.
  useEffect(() => TempStore.getInstance().clearUpgrades, [])
  return useMemo(() => ({ ...state, update, reset }), [state, update, reset])
}

/** What the older editor shares with the screens around it. */
export const [ListingEditorContextProvider, useListingEditor] = createSharedState(useEditorState)
