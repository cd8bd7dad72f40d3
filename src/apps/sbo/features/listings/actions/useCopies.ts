import { useState } from 'react'
import { toClientError } from '../../../base/graphql/ClientError'
import type { Listing } from '../../../stores/listings/Listing'
import { useSharedEditor } from './useSharedEditor'

const descriptionCodes = ['DESCRIPTION_CONTAINS_RACIST_WORD', 'DESCRIPTION_EXCEED_MAX_LENGTH']

/** What has come of copying a listing: a new draft, or a description that stands in the way. */
export function useCopies() {
  const openEditor = useSharedEditor()
  const [duplicatedListingId, setDuplicatedListingId] = useState<string>()
  const [refused, setRefused] = useState<{ listing: Listing; codes: string[] }>()
  const dismissContainer = () => setDuplicatedListingId(undefined)
  return {
    /** The newest draft that was copied here, until the agent has put it away. */
    duplicatedListingId,
    setDuplicatedListingId,
    dismissContainer,
    /** Opens that draft. Missing for agents without the editor for it. */
    goToDuplicatedDraftListing:
      openEditor &&
      (() => {
        dismissContainer()
        openEditor(duplicatedListingId)
      }),
    /** Why the service does not copy the description. */
    descriptionErrors: refused?.codes ?? [],
    dismissDescriptionErrors: () => setRefused(undefined),
    /** There is no copy: what the agent changes is the listing itself. */
    editDescription:
      openEditor &&
      (() => {
        setRefused(undefined)
        openEditor(refused?.listing.id, 'Description')
      }),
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
