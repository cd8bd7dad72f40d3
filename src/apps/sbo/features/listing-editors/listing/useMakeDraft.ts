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

/** Pause before another look for the draft, in ms. It may arrive some seconds after a gateway timeout. */
const PAUSE = 6000

/** Thrown if it is unknown whether the draft was created. */
export class DraftInDoubt extends Error {}

/** A request for a draft whose response was lost. */
interface Attempt {
  opening?: object
  /** Unique for each attempt. */
  name: string
  input: ListingInput
  /** The newest drafts before this attempt. Undefined if they can't be loaded within a few seconds. */
  before?: Draft[]
  /** ID of the draft, if it was found later. */
  made?: string
}

const textOf = (text?: LocalizedText | null) => localize(text)?.trim() ?? ''

/** Returns whether a draft has the location that was sent. The service adds the places around a known building. */
function isSamePlace(wanted: LocationInput = {}, there: EditedLocation = {}): boolean {
  const isInBuilding = Boolean(wanted.level5?.nanoId ?? wanted.level5?.id)
  const isSameLevel = (name: 'level1' | 'level2' | 'level3' | 'level5') => {
    const [own, other] = [wanted[name], there[name]]
    if (own?.nanoId) return own.nanoId === other?.nanoId
    if (own?.id) return own.id === other?.id
    return textOf(own?.text) === textOf(other?.text) || (isInBuilding && !own)
  }
  return (
    (['level1', 'level2', 'level3', 'level5'] as const).every(isSameLevel) &&
    (['block', 'unit', 'floor'] as const).every(name => textOf(wanted[name]) === textOf(there[name]))
  )
}

/** Returns the ID of the matching draft among those added since `before`. The agent may have created others, too. */
function findMade({ input, before = [] }: Attempt, drafts: Draft[]): string | undefined {
  const known = new Set(before.map(({ id }) => id))
  const firstKnown = drafts.findIndex(({ id }) => known.has(id))
  const added = firstKnown < 0 ? drafts : drafts.slice(0, firstKnown)
  const fits = (wanted?: number | null, code?: number | null) => !wanted || wanted === code
  return added.find(
    ({ channel, propertyType, location, title }) =>
      fits(input.channelCode, channel?.code) &&
      fits(input.propertyTypeCode, propertyType?.code) &&
      textOf(input.title) === textOf(title) &&
      isSamePlace(input.location, location ?? undefined)
  )?.id
}

/**
 * Creates the draft of a new listing only once, and resolves to its ID. After a lost response, looks for the draft at
 * once and a little later. While the service may still be at work, the next press also looks for it, and creates none.
 */
export function useMakeDraft() {
  const client = useApolloClient()
  const { opening } = useListingsCreation()
  const unanswered = useRef<Attempt>(undefined)

  const readDrafts = async () => {
    const variables = { statusCode: referenceData.statusCodes.draft }
    const { data } = await client.query({ query: NEWEST_DRAFTS_QUERY, variables, fetchPolicy: 'no-cache' })
    return data?.listings?.data ?? []
  }

  async function update(id: string, input: ListingInput) {
    const variables = { input: { ...input, id } }
    const settled = await sendChange({
      send: () => client.mutate({ mutation: UPDATE_LISTING_MUTATION, variables }),
      isInDoubt: isOutcomeUnknown
    })
    if (settled.outcome === 'unknown') throw new DraftInDoubt('The draft may be saved', { cause: settled.error })
    if (settled.outcome === 'refused') throw settled.error
    const saved = settled.answer?.data?.response?.listing?.id
    if (!saved) throw new DraftInDoubt('The answer names no draft')
    return saved
  }

  return async (input: ListingInput): Promise<string | undefined> => {
    const { signInCount } = session
    const earlier = unanswered.current?.opening === opening ? unanswered.current : undefined
    const attempt = earlier ?? {
      opening,
      name: `draft of ${Date.now()}`,
      input,
      before: await bestEffort(readDrafts())
    }
    // Don't send anything in the name of the agent who has signed in meanwhile.
    if (signInCount !== session.signInCount) return undefined
    // The agent may have changed the listing since.
    if (attempt.made) return update(attempt.made, input)

    unanswered.current = attempt
    let isSent = false
    let failure: unknown
    const look = async () => {
      const drafts = await readDrafts().catch(error => {
        failure = error
        throw error
      })
      if (signInCount !== session.signInCount) return undefined
      const made = findMade(attempt, drafts)
      // Without the earlier drafts, this one may be older and have the same location.
      if (made && !attempt.before) return undefined
      // Drafts added after these are new.
      attempt.before ??= drafts
      attempt.made = made
      return made !== undefined
    }
    const settled = await sendChange({
      once: attempt.name,
      async send() {
        // `sendChange` forgets an attempt after an hour, so look for the draft here, too.
        if (earlier && (await look()) !== false) {
          if (attempt.made) return attempt.made
          throw new DraftInDoubt('The draft may be there')
        }
        isSent = true
        attempt.input = input
        const { data } = await client.mutate({ mutation: ADD_LISTING_MUTATION, variables: { input } })
        const id = data?.response?.listing?.id
        if (!id) throw new Error('The answer names no draft')
        return id
      },
      async isDone() {
        const isThere = await look()
        if (isThere !== false || !isSent) return isThere
        await new Promise(resolve => setTimeout(resolve, PAUSE))
        return look()
      },
      isInDoubt: isOutcomeUnknown
    })
    if (settled.outcome === 'unknown') {
      if (VerifyAccountExpired(failure)) throw failure
      throw new DraftInDoubt('The draft may still come', { cause: settled.error ?? failure })
    }
    if (!isSent && attempt.made) return update(attempt.made, input)
    // Keep an earlier attempt after a refusal, because its draft may still arrive.
    if (settled.outcome === 'done' || !earlier) unanswered.current = undefined
    if (settled.outcome === 'refused') throw settled.error
    return settled.answer ?? attempt.made
  }
}
