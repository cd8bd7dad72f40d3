import { useState } from 'react'
import { toClientError } from '../../../base/graphql/ClientError'
import { useEditors } from '../../../stores/listing-editor/useEditors'
import type { Listing } from '../../../stores/listings/Listing'

const descriptionCodes = ['DESCRIPTION_CONTAINS_RACIST_WORD', 'DESCRIPTION_EXCEED_MAX_LENGTH']

/** What has come of copying a listing: a new draft, or a description that stands in the way. */
export function useCopies() {
  const { openDraft, editListing } = useEditors()
  const [copy, setCopy] = useState<Pick<Listing, 'id' | 'config'>>()
  const [refused, setRefused] = useState<{ listing: Listing; codes: string[] }>()
  const dismissContainer = () => setCopy(undefined)
  return {
    /** The newest draft that was copied here, until the agent has put it away. */
    duplicatedListingId: copy?.id,
    setCopy,
    dismissContainer,
    /** Opens that draft. */
    goToDuplicatedDraftListing() {
      dismissContainer()
      if (copy) openDraft(copy)
    },
    /** Why the service does not copy the description. */
    descriptionErrors: refused?.codes ?? [],
    dismissDescriptionErrors: () => setRefused(undefined),
    /** There is no copy: what the agent changes is the listing itself. */
    editDescription() {
      setRefused(undefined)
      if (refused) editListing(refused.listing, 'description')
    },
    /** Whether a refusal was for the description. */
    isDescriptionLengthExceed(listing: Listing, error: unknown): boolean {
      const codes = toClientError(error).graphQLErrors?.[0]?.errors ?? []
      if (!codes.some(code => descriptionCodes.includes(code))) return false
      setRefused({ listing, codes })
      return true
    }
  }
}

export type Copies = ReturnType<typeof useCopies>
