import { useState } from 'react'
import { descriptionErrorCodes } from '../../../base/errors/descriptionErrorCodes'
import { useEditors } from '../../../stores/listing-editor/useEditors'
import type { Listing } from '../../../stores/listings/Listing'

/** The result of copying a listing: a new draft, or a description that can't be copied. */
export function useCopies() {
  const { openDraft, editListing } = useEditors()
  const [copy, setCopy] = useState<Pick<Listing, 'id' | 'config'>>()
  const [rejected, setRejected] = useState<{ listing: Listing; codes: string[] }>()
  const dismissContainer = () => setCopy(undefined)
  return {
    /** ID of the latest copy, until the agent closes its message. */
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
    /** Opens the original listing, because there is no copy. */
    editDescription() {
      setRejected(undefined)
      if (rejected) editListing(rejected.listing, 'description')
    },
    /** Returns whether an error is about the description, and remembers its codes. */
    isDescriptionLengthExceed(listing: Listing, error: unknown): boolean {
      const codes = descriptionErrorCodes(error)
      if (codes.length > 0) setRejected({ listing, codes })
      return codes.length > 0
    }
  }
}

export type Copies = ReturnType<typeof useCopies>
