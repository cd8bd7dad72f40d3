import type { ApolloClient } from '@apollo/client'
import { soon } from '@core/network/soon'
import type { MediaApi } from '../../../base/media/createMediaApi'
import { itemOf, mapMedia } from '../media/mediaItems'
import { descriptionOf } from './descriptionOf'
import type { Picture } from './EditedListing'
import { LISTING_QUERY } from './LISTING_QUERY'
import type { ListingInput, UpdateListingInput } from './ListingInput'

const names = ['images', 'floorPlans', 'photo360s'] as const

type Stored = Pick<Picture, 'path'>

/** Uploads and listings write it with and without its slash. */
const nameOf = ({ path }: Stored) => path?.replace(/^\//, '')

/**
 * A list of pictures takes the place of the one that the listing has. So it gets what others have added since the list
 * was read, and loses what they have deleted. What saves without an answer have brought there is the agent's own.
 * A description in one language may take the place of both: the other goes along as the listing has it now.
 */
export async function withOthersChanges(
  client: ApolloClient,
  mediaApi: MediaApi,
  input: UpdateListingInput,
  read: ListingInput,
  unanswered: readonly ListingInput[]
): Promise<UpdateListingInput> {
  const changed = names.filter(name => input[name])
  const { description } = input
  const lacksLanguage = description && Object.keys(read.description ?? {}).some(language => !(language in description))
  if (changed.length === 0 && !lacksLanguage) return input
  const variables = { id: input.id, isStep3: true } as const
  const reading = client.query({ query: LISTING_QUERY, variables, fetchPolicy: 'no-cache' })
  // Without it, others would lose pictures. Of texts, there is what was read before.
  const listing = (await (changed.length > 0 ? reading : soon(reading)))?.data?.listing
  const texts = lacksLanguage && {
    description: { ...(listing ? descriptionOf(listing) : read.description), ...description }
  }
  if (!listing) return { ...input, ...texts }

  const listOf = (name: (typeof names)[number]) => {
    const [own, before, now] = [input[name] ?? [], read[name] ?? [], listing[name]]
    // The service has not said which ones it has.
    if (!now) return own
    const known = [...before, ...own, ...unanswered.flatMap(sent => sent[name] ?? [])]
    const isIn = (list: readonly Stored[], picture: Stored) => list.some(each => nameOf(each) === nameOf(picture))
    const added = now.filter(picture => !isIn(known, picture)).map(each => itemOf(each, mediaApi, 0))
    return [
      ...own.filter(picture => !isIn(before, picture) || isIn(now, picture)),
      ...mapMedia({ images: [], floorPlans: [], photo360s: [], [name]: added })[name]
    ]
  }
  return { ...input, ...texts, ...Object.fromEntries(changed.map(name => [name, listOf(name)])) }
}
