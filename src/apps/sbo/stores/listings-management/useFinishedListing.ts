import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useListingsCreation } from '../listing-creation/useListingsCreation'
import { useListingEditor } from '../listing-editor/useListingEditor'

/**
 * Calls `onFinished` once when the agent has created a listing and returns from the editor. Passes the listing's
 * status.
 */
export function useFinishedListing(onFinished: (status: 'draft' | 'online') => void): void {
  const isFocused = useIsFocused()
  const { successSaveDraft, successPublishListing, setSuccessSaveDraft, setSuccessPublishListing } =
    useListingsCreation()
  const { onSavedDraft, onPublishedListing, update } = useListingEditor()
  const isDraft = successSaveDraft || onSavedDraft === true
  const isOnline = successPublishListing || onPublishedListing === true
  const handleFinished = useEffectEvent(() => {
    setSuccessSaveDraft(false)
    setSuccessPublishListing(false)
    update({ onSavedDraft: false, onPublishedListing: false })
    onFinished(isOnline ? 'online' : 'draft')
  })
  useEffect(() => {
    if (isFocused && (isDraft || isOnline)) handleFinished()
  }, [isFocused, isDraft, isOnline])
}
