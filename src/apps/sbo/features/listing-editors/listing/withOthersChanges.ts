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
 * Merges a save with what others have changed since the listing was loaded. Otherwise, the save would overwrite their
 * changes, because it replaces whole lists of photos, and possibly the descriptions in all languages. `unconfirmed`
 * contains the agent's earlier saves whose responses were lost, so that their photos don't count as changes by others.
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
  // If photos have changed, this request must succeed, because the save would otherwise delete photos that others have
  // added. For texts, the listing that was loaded earlier is good enough.
  const listing = (await (changed.length > 0 ? request : bestEffort(request)))?.data?.listing
  const texts = lacksLanguage && {
    description: { ...(listing ? descriptionOf(listing) : loadedInput.description), ...description }
  }
  if (!listing) return { ...input, ...texts }

  const listOf = (name: (typeof names)[number]) => {
    const [own, before, now] = [input[name] ?? [], loadedInput[name] ?? [], listing[name]]
    // The response lacks this list, so send the agent's own list unchanged.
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
