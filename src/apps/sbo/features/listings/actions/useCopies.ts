import { useState } from 'react'
import { descriptionErrorCodes } from '../../../base/errors/descriptionErrorCodes'
import { useEditors } from '../../../stores/listing-editor/useEditors'
import type { Listing } from '../../../stores/listings/Listing'

/** Stores the result of copying a listing: the new draft, or the error if the service rejects its description. */
export function useCopies() {
  const { openDraft, editListing } = useEditors()
  const [copy, setCopy] = useState<Pick<Listing, 'id' | 'config'>>()
  const [rejected, setRejected] = useState<{ listing: Listing; codes: string[] }>()
  const dismissContainer = () => setCopy(undefined)
  return {
    /** ID of the latest copy. Undefined once the agent has closed the message about the copy. */
    duplicatedListingId: copy?.id,
    setCopy,
    dismissContainer,
    /** Opens the latest copy. */
    goToDuplicatedDraftListing() {
      dismissContainer()
      if (copy) openDraft(copy)
    },
    /** Error codes of a description that can't be copied. */
    descriptionErrors: rejected?.codes ?? [],
    dismissDescriptionErrors: () => setRejected(undefined),
    /** Opens the original listing, so that the agent can fix its description. */
    editDescription() {
      setRejected(undefined)
      if (rejected) editListing(rejected.listing, 'description')
    },
    /** Returns whether the service rejected the description. If so, stores the error codes for the message. */
    isDescriptionLengthExceed(listing: Listing, error: unknown): boolean {
      const codes = descriptionErrorCodes(error)
      if (codes.length > 0) setRejected({ listing, codes })
      return codes.length > 0
    }
  }
}

export type Copies = ReturnType<typeof useCopies>
