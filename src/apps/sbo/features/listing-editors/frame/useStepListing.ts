import { useApolloClient } from '@apollo/client/react'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useEffect, useState } from 'react'
import { VerifyAccountExpired } from '../../../base/errors/VerifyAccountExpired'
import { apolloClientLogger } from '../../../base/graphql/apolloClientLogger'
import { useLatestRequest } from '../../../base/requests/latestRequest'
import { listingStatusOf } from '../../../stores/listing-creation/constants'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import type { EditedListing } from '../listing/EditedListing'
import { fetchStepListing } from '../listing/fetchStepListing'
import type { EditorStep } from './steps'
import type { Editor } from './useEditor'

type State =
  | { phase: 'loading' }
  | { phase: 'failed'; error: unknown }
  /**
   * "filled" lasts for one render, until the shared state has been updated. The form only shows in the phase "ready".
   */
  | { phase: 'filled' | 'ready'; listing?: EditedListing }

/**
 * Loads the listing when a step opens. Doesn't load it again after a picker has closed, because that would overwrite
 * typed text.
 */
export function useStepListing(
  { number, flags }: EditorStep,
  editor: Editor,
  fill?: (listing: EditedListing) => unknown
) {
  const client = useApolloClient()
  const ifLatest = useLatestRequest()
  const { opening, setAccountExpired, setListingStatus } = useListingsCreation()
  const [state, setState] = useState<State>({ phase: 'loading' })

  const load = useEffectEvent(async (isQuiet = false) => {
    const id = editor.getId()
    // Only the first step can start a new listing.
    if (!id) {
      ifLatest.discard()
      setState(number === 1 ? { phase: 'filled' } : { phase: 'failed', error: undefined })
      return
    }
    const fail = (error?: unknown) => (isQuiet ? undefined : setState({ phase: 'failed', error }))
    if (!isQuiet) setState({ phase: 'loading' })
    try {
      const listing = await ifLatest(fetchStepListing(client, id, flags))
      if (!listing) return fail()
      await ifLatest(Promise.resolve(fill?.(listing)))
      setListingStatus(listingStatusOf(listing.status?.code))
      setState({ phase: isQuiet ? 'ready' : 'filled', listing })
    } catch (error) {
      apolloClientLogger({ key: 'Listing editor step', error })
      if (VerifyAccountExpired(error)) setAccountExpired(true)
      fail(error)
    }
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: load the listing again each time the editor opens
  useEffect(() => void load(), [opening])
  useEffect(() => {
    if (state.phase === 'filled') setState({ ...state, phase: 'ready' })
  }, [state])

  return {
    isReady: state.phase === 'ready',
    isFailed: state.phase === 'failed',
    error: state.phase === 'failed' ? state.error : undefined,
    listing: state.phase === 'ready' ? state.listing : undefined,
    reload: () => load(),
    /** Reloads the listing, while the step stays on the screen. */
    refresh: () => load(true)
  }
}
