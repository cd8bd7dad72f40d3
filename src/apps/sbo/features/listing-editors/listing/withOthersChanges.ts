import type { ApolloClient } from '@apollo/client'
import { bestEffort } from '@core/network/bestEffort'
import type { MediaApi } from '../../../base/media/createMediaApi'
import { itemOf, mapMedia } from '../media/mediaItems'
import { descriptionOf } from './descriptionOf'
import type { Picture } from './EditedListing'
import { LISTING_QUERY } from './LISTING_QUERY'
import type { ListingInput, UpdateListingInput } from './ListingInput'

const names = ['images', 'floorPlans', 'photo360s'] as const

type StoredPhoto = Pick<Picture, 'path'>

/** Removes the leading slash, which only some paths have. */
const nameOf = ({ path }: StoredPhoto) => path?.replace(/^\//, '')

/**
 * Completes a save that replaces whole lists of photos: adds photos that others have added since the lists were loaded,
 * and removes those that they have deleted. Photos from saves without a response count as the agent's own. A
 * description in one language may replace both, so the current text in the other language is added.
 */
export async function withOthersChanges(
  client: ApolloClient,
  mediaApi: MediaApi,
  input: UpdateListingInput,
  loadedInput: ListingInput,
  unconfirmed: readonly ListingInput[]
): Promise<UpdateListingInput> {
  const changed = names.filter(name => input[name])
  const { description } = input
  const lacksLanguage =
    description && Object.keys(loadedInput.description ?? {}).some(language => !(language in description))
  if (changed.length === 0 && !lacksLanguage) return input
  const variables = { id: input.id, isStep3: true } as const
  const request = client.query({ query: LISTING_QUERY, variables, fetchPolicy: 'no-cache' })
  // For photos, the listing is required, or others would lose theirs. For texts, the loaded version is good enough.
  const listing = (await (changed.length > 0 ? request : bestEffort(request)))?.data?.listing
  const texts = lacksLanguage && {
    description: { ...(listing ? descriptionOf(listing) : loadedInput.description), ...description }
  }
  if (!listing) return { ...input, ...texts }

  const listOf = (name: (typeof names)[number]) => {
    const [own, before, now] = [input[name] ?? [], loadedInput[name] ?? [], listing[name]]
    // The service hasn't returned its list.
    if (!now) return own
    const known = [...before, ...own, ...unconfirmed.flatMap(sent => sent[name] ?? [])]
    const isIn = (list: readonly StoredPhoto[], picture: StoredPhoto) =>
      list.some(each => nameOf(each) === nameOf(picture))
    const added = now.filter(picture => !isIn(known, picture)).map(each => itemOf(each, mediaApi, 0))
    return [
      ...own.filter(picture => !isIn(before, picture) || isIn(now, picture)),
      ...mapMedia({ images: [], floorPlans: [], photo360s: [], [name]: added })[name]
    ]
  }
  return { ...input, ...texts, ...Object.fromEntries(changed.map(name => [name, listOf(name)])) }
}
