import type { ApolloClient } from '@apollo/client'
import { captionOf } from '../media/mediaItems'
import type { Picture } from './EditedListing'
import { LISTING_QUERY } from './LISTING_QUERY'
import type { ListingInput, UpdateListingInput } from './ListingInput'

const names = ['images', 'floorPlans', 'photo360s'] as const

type Stored = Pick<Picture, 'path'>

/** Uploads and listings write it with and without its slash. */
const nameOf = ({ path }: Stored) => path?.replace(/^\//, '')

const inputOf = ({ id, path, url, fullPath, width, height, caption }: Picture) => ({
  ...{ id, path, url, fullPath, width, height },
  caption: captionOf(caption)
})

/**
 * A list of pictures takes the place of the one that the listing has. So it gets what others have added since the list
 * was read, and loses what they have deleted. What saves without an answer have brought there is the agent's own.
 */
export async function withOthersPictures(
  client: ApolloClient,
  input: UpdateListingInput,
  read: ListingInput,
  unanswered: readonly ListingInput[]
): Promise<UpdateListingInput> {
  const changed = names.filter(name => input[name])
  if (changed.length === 0) return input
  const variables = { id: input.id, isStep3: true } as const
  const { data } = await client.query({ query: LISTING_QUERY, variables, fetchPolicy: 'no-cache' })
  const listing = data?.listing
  if (!listing) return input

  const listOf = (name: (typeof names)[number]) => {
    const [own, before, now] = [input[name] ?? [], read[name] ?? [], listing[name]]
    // The service has not said which ones it has.
    if (!now) return own
    const known = [...before, ...own, ...unanswered.flatMap(sent => sent[name] ?? [])]
    const isIn = (list: readonly Stored[], picture: Stored) => list.some(each => nameOf(each) === nameOf(picture))
    return [
      ...own.filter(picture => !isIn(before, picture) || isIn(now, picture)),
      ...now.filter(picture => !isIn(known, picture)).map(inputOf)
    ]
  }
  return { ...input, ...Object.fromEntries(changed.map(name => [name, listOf(name)])) }
}
