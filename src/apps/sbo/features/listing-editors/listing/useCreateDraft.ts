import { gql, type TypedDocumentNode } from '@apollo/client'
import { useApolloClient } from '@apollo/client/react'
import { bestEffort } from '@core/network/bestEffort'
import { sendChange } from '@core/network/sendChange'
import { useRef } from 'react'
import { referenceData } from '../../../base/codes/referenceData'
import { VerifyAccountExpired } from '../../../base/errors/VerifyAccountExpired'
import { type LocalizedText, localize } from '../../../base/formats/localize'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import { isOutcomeUnknown } from '../../../stores/payments/isOutcomeUnknown'
import { session } from '../../../stores/payments/session'
import type { EditedListing, EditedLocation } from './EditedListing'
import type { ListingInput, LocationInput } from './ListingInput'
import { ADD_LISTING_MUTATION, UPDATE_LISTING_MUTATION } from './mutations'

type Draft = Pick<EditedListing, 'id' | 'channel' | 'propertyType' | 'location' | 'title'>

export const NEWEST_DRAFTS_QUERY: TypedDocumentNode<
  { listings?: { data?: Draft[] | null } | null },
  { statusCode: number }
> = gql`
  query newestDrafts($statusCode: Int) {
    listings(statusCode: $statusCode, limit: 20) {
      data {
        id
        channel { code }
        propertyType { code }
        title { en_GB }
        location {
          level1 { id nanoId text { en_GB } }
          level2 { id nanoId text { en_GB } }
          level3 { id nanoId text { en_GB } }
          level5 { id nanoId text { en_GB } }
          block
          unit
          floor
        }
      }
    }
  }
`

/** Delay before searching for the draft again, in ms. The draft may appear some seconds after a gateway timeout. */
const SEARCH_DELAY = 6000

/** Thrown if it is unknown whether the draft was created. */
export class UnconfirmedDraftError extends Error {}

/** An attempt to create a draft, remembered until a response confirms it. */
interface Attempt {
  opening?: object
  /** Unique key, by which `sendChange` recognises a repeated attempt. */
  name: string
  input: ListingInput
  /** The newest drafts before this attempt. Undefined if they can't be loaded within a few seconds. */
  before?: Draft[]
  /** ID of the draft, if the response to its creation was lost and a search found the draft. */
  draftId?: string
}

const textOf = (text?: LocalizedText | null) => localize(text)?.trim() ?? ''

/**
 * Returns whether a draft has the location that was sent. For a building, ignores levels that only the draft has, such
 * as the city, because the service adds them.
 */
function isSamePlace(sent: LocationInput = {}, draftLocation: EditedLocation = {}): boolean {
  const isInBuilding = Boolean(sent.level5?.nanoId ?? sent.level5?.id)
  const isSameLevel = (name: 'level1' | 'level2' | 'level3' | 'level5') => {
    const [own, other] = [sent[name], draftLocation[name]]
    if (own?.nanoId) return own.nanoId === other?.nanoId
    if (own?.id) return own.id === other?.id
    return textOf(own?.text) === textOf(other?.text) || (isInBuilding && !own)
  }
  return (
    (['level1', 'level2', 'level3', 'level5'] as const).every(isSameLevel) &&
    (['block', 'unit', 'floor'] as const).every(name => textOf(sent[name]) === textOf(draftLocation[name]))
  )
}

/**
 * Returns the ID of the draft that this attempt has created. Compares the drafts with the input, because the agent may
 * have created other drafts meanwhile.
 */
function findCreatedDraft({ input, before = [] }: Attempt, drafts: Draft[]): string | undefined {
  const known = new Set(before.map(({ id }) => id))
  const firstKnown = drafts.findIndex(({ id }) => known.has(id))
  const added = firstKnown < 0 ? drafts : drafts.slice(0, firstKnown)
  const matches = (sent?: number | null, code?: number | null) => !sent || sent === code
  return added.find(
    ({ channel, propertyType, location, title }) =>
      matches(input.channelCode, channel?.code) &&
      matches(input.propertyTypeCode, propertyType?.code) &&
      textOf(input.title) === textOf(title) &&
      isSamePlace(input.location, location ?? undefined)
  )?.id
}

/**
 * Creates the draft of a new listing only once, and resolves to its ID. After a lost response, searches for the draft
 * at once and again a few seconds later. If the service may still be creating the draft, the next attempt searches for
 * it instead of creating another.
 */
export function useCreateDraft() {
  const client = useApolloClient()
  const { opening } = useListingsCreation()
  const unconfirmed = useRef<Attempt>(undefined)

  const readDrafts = async () => {
    const variables = { statusCode: referenceData.statusCodes.draft }
    const { data } = await client.query({ query: NEWEST_DRAFTS_QUERY, variables, fetchPolicy: 'no-cache' })
    return data?.listings?.data ?? []
  }

  async function update(id: string, input: ListingInput) {
    const variables = { input: { ...input, id } }
    const settled = await sendChange({
      send: () => client.mutate({ mutation: UPDATE_LISTING_MUTATION, variables }),
      isOutcomeUnknown: isOutcomeUnknown
    })
    if (settled.outcome === 'unknown')
      throw new UnconfirmedDraftError('The draft may have been saved', { cause: settled.error })
    if (settled.outcome === 'refused') throw settled.error
    const saved = settled.response?.data?.response?.listing?.id
    if (!saved) throw new UnconfirmedDraftError('The response has no draft')
    return saved
  }

  return async (input: ListingInput): Promise<string | undefined> => {
    const { signInCount } = session
    const earlier = unconfirmed.current?.opening === opening ? unconfirmed.current : undefined
    const attempt = earlier ?? {
      opening,
      name: `draft of ${Date.now()}`,
      input,
      before: await bestEffort(readDrafts())
    }
    // Don't send the draft if another agent has signed in meanwhile.
    if (signInCount !== session.signInCount) return undefined
    // Update the existing draft, because the agent may have changed the form since it was created.
    if (attempt.draftId) return update(attempt.draftId, input)

    unconfirmed.current = attempt
    let isSent = false
    let failure: unknown
    const findDraft = async () => {
      const drafts = await readDrafts().catch(error => {
        failure = error
        throw error
      })
      if (signInCount !== session.signInCount) return undefined
      const draftId = findCreatedDraft(attempt, drafts)
      // Without the list of drafts from before the attempt, the found draft may be an older one with the same location.
      if (draftId && !attempt.before) return undefined
      // Remember the existing drafts. If the response is lost, a later search can then tell which draft is new.
      attempt.before ??= drafts
      attempt.draftId = draftId
      return draftId !== undefined
    }
    const settled = await sendChange({
      once: attempt.name,
      async send() {
        // `sendChange` only remembers an attempt for an hour, so search for the draft here, too.
        if (earlier && (await findDraft()) !== false) {
          if (attempt.draftId) return attempt.draftId
          throw new UnconfirmedDraftError('The draft may exist')
        }
        isSent = true
        attempt.input = input
        const { data } = await client.mutate({ mutation: ADD_LISTING_MUTATION, variables: { input } })
        const id = data?.response?.listing?.id
        if (!id) throw new Error('The response has no draft')
        return id
      },
      async isDone() {
        const isThere = await findDraft()
        if (isThere !== false || !isSent) return isThere
        await new Promise(resolve => setTimeout(resolve, SEARCH_DELAY))
        return findDraft()
      },
      isOutcomeUnknown: isOutcomeUnknown
    })
    if (settled.outcome === 'unknown') {
      if (VerifyAccountExpired(failure)) throw failure
      throw new UnconfirmedDraftError('The draft may still be created', { cause: settled.error ?? failure })
    }
    if (!isSent && attempt.draftId) return update(attempt.draftId, input)
    // If an earlier attempt is unconfirmed, remember it until a save succeeds, because its draft may still appear.
    if (settled.outcome === 'done' || !earlier) unconfirmed.current = undefined
    if (settled.outcome === 'refused') throw settled.error
    return settled.response ?? attempt.draftId
  }
}
