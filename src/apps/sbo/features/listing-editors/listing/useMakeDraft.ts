import { gql, type TypedDocumentNode } from '@apollo/client'
import { useApolloClient } from '@apollo/client/react'
import { settle } from '@core/network/settle'
import { useRef } from 'react'
import { referenceData } from '../../../base/codes/referenceData'
import { VerifyAccountExpired } from '../../../base/errors/VerifyAccountExpired'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import type { Listing } from '../../../stores/listings/Listing'
import { isInDoubt } from '../../../stores/payments/isInDoubt'
import { session } from '../../../stores/payments/session'
import type { ListingInput } from './ListingInput'
import { ADD_LISTING_MUTATION, UPDATE_LISTING_MUTATION } from './mutations'

type Draft = Pick<Listing, 'id' | 'channel' | 'propertyType'>

export const NEWEST_DRAFTS_QUERY: TypedDocumentNode<
  { listings?: { data?: Draft[] | null } | null },
  { statusCode: number }
> = gql`
  query newestDrafts($statusCode: Int) {
    listings(statusCode: $statusCode, limit: 20, sortByCode: 1) {
      data { id channel { code } propertyType { code } }
    }
  }
`

/** A gateway may give up some seconds before the draft is there. */
const PAUSE = 6000

/** Nobody knows whether the draft was made. */
export class DraftInDoubt extends Error {}

/** A draft that was asked for without an answer. */
interface Attempt {
  opening?: object
  input: ListingInput
  before: Draft[]
}

/** What has come on top of the drafts since, and is what was asked for. */
function findMade({ input, before }: Attempt, drafts: Draft[]): string | undefined {
  const known = new Set(before.map(({ id }) => id))
  const firstKnown = drafts.findIndex(({ id }) => known.has(id))
  const added = firstKnown < 0 ? drafts : drafts.slice(0, firstKnown)
  const fits = (wanted?: number | null, code?: number | null) => !wanted || wanted === code
  return added.find(
    ({ channel, propertyType }) =>
      fits(input.channelCode, channel?.code) && fits(input.propertyTypeCode, propertyType?.code)
  )?.id
}

/**
 * Makes the draft of a new listing once, and gives its id. After a lost answer it looks among the drafts, and again a
 * little later; as long as these cannot be read, the next press looks there, too, and makes none.
 */
export function useMakeDraft() {
  const client = useApolloClient()
  const { opening } = useListingsCreation()
  const unanswered = useRef<Attempt>(undefined)

  const readDrafts = async () => {
    const variables = { statusCode: referenceData.statusCodes.draft }
    const { data } = await client.query({ query: NEWEST_DRAFTS_QUERY, variables, fetchPolicy: 'no-cache' })
    if (!data?.listings) throw new Error('The drafts are missing')
    return data.listings.data ?? []
  }
  const readInDoubt = () =>
    readDrafts().catch(error => {
      throw VerifyAccountExpired(error) ? error : new DraftInDoubt('The drafts cannot be read', { cause: error })
    })

  return async (input: ListingInput): Promise<string | undefined> => {
    const { turn } = session
    const earlier = unanswered.current?.opening === opening ? unanswered.current : undefined
    const before = await (earlier ? readInDoubt() : readDrafts())
    // What follows would go out in the name of whoever has signed in meanwhile.
    if (turn !== session.turn) return undefined

    const made = earlier && findMade(earlier, before)
    if (made) {
      // The agent may have gone on writing.
      const variables = { input: { ...input, id: made } }
      const settled = await settle({
        send: () => client.mutate({ mutation: UPDATE_LISTING_MUTATION, variables }),
        isInDoubt
      })
      if (settled.outcome === 'unknown') throw new DraftInDoubt('The draft may be saved', { cause: settled.error })
      if (settled.outcome === 'refused') throw settled.error
      return settled.answer?.data?.response?.listing?.id
    }

    const attempt = { opening, input, before }
    unanswered.current = attempt
    let found: string | undefined
    const look = async () => {
      found = turn === session.turn ? findMade(attempt, await readDrafts()) : undefined
      return found !== undefined
    }
    const settled = await settle({
      async send() {
        const { data } = await client.mutate({ mutation: ADD_LISTING_MUTATION, variables: { input } })
        const id = data?.response?.listing?.id
        if (!id) throw new Error('The answer names no draft')
        return id
      },
      async isDone() {
        if (await look()) return true
        await new Promise(resolve => setTimeout(resolve, PAUSE))
        return look()
      },
      isInDoubt
    })
    if (settled.outcome === 'unknown') throw new DraftInDoubt('The draft may still come', { cause: settled.error })
    unanswered.current = undefined
    if (settled.outcome === 'refused') throw settled.error
    return settled.answer ?? found
  }
}
