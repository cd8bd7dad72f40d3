import type { ProfileMedia } from '@core/agent-profile/AgentProfile'
import { transient } from '@core/container/container'
import { mayHaveSucceeded } from '@core/network/mayHaveSucceeded'
import { isLooselyEqual } from '@core/network/mergeChanges'
import { sendChangeOrThrow } from '@core/network/sendChangeOrThrow'
import type { Result } from '@core/results/Result'
import type { Invoke } from '@core/results/rootContainer'
import { MediaClasses, MediaTypes, StatusCodes } from '@service/media/mediaCodes'
import { type Observable, of, switchMap } from 'rxjs'
import { pickedFile } from '../parts/pickedFiles'
import { AgentProfileRepository } from './AgentProfileRepository'
import type { ProfileFields } from './ProfileRecord'
import { ProfileUseCase } from './ProfileUseCase'
import { runBeforeSending } from './runBeforeSending'

/** Progress of earlier attempts to publish a post or event, so that the next attempt only does what is missing. */
export class PublishAttempt {
  readonly uploaded = new Map<string, ProfileMedia>()
  /** IDs of the items that existed before the first request that got no response. */
  existingIds?: ReadonlySet<number>
  /**
   * Drafts that were sent since the form was opened, but whose responses were lost. If the agent then changes the
   * draft, items created from the earlier version are deleted.
   */
  unconfirmed: unknown[] = []
  /**
   * Drafts that were sent before the form was last opened, and whose responses were lost. Items created from them are
   * kept, because the agent may now be writing something else.
   */
  abandoned: unknown[] = []

  /** Keeps the items created from unconfirmed drafts. Call this when the form opens again. */
  abandonUnconfirmed() {
    this.abandoned.push(...this.unconfirmed)
    this.unconfirmed = []
  }

  clear() {
    this.existingIds = undefined
    this.unconfirmed = []
    this.abandoned = []
  }
}

/** Uploads an image or document from the phone, unless an earlier attempt has done so. */
@transient(AgentProfileRepository)
export class UploadMediaUseCase extends ProfileUseCase<
  [file: ProfileMedia, agentId: number, attempt: PublishAttempt],
  ProfileMedia
> {
  protected async run({ mediaUrl: uri, mimeType: type }: ProfileMedia, agentId: number, attempt: PublishAttempt) {
    const uploadedMedia = attempt.uploaded.get(uri)
    if (uploadedMedia) return uploadedMedia
    const isImage = type.startsWith('image/')
    const response = await this.profiles.uploadMedia({
      ownerId: String(agentId),
      userId: agentId,
      mediaType: isImage ? MediaTypes.Image : MediaTypes.Pdf,
      // Don't use the media class of the profile photo, because the upload would replace that photo.
      mediaClass: isImage ? MediaClasses.Elogo : MediaClasses.Appdf,
      caption: '',
      statusCode: StatusCodes.Act,
      mediaFile: { uri, type, name: pickedFile(uri).name }
    })
    const { media: mediaId, mimeType, cdn } = response
    const mediaUrl = cdn?.converted || cdn?.original || (await this.profiles.getMediaById(mediaId)).mediaUrl
    const media = { mediaId, mediaUrl, mimeType: mimeType || type }
    attempt.uploaded.set(uri, media)
    return media
  }
}

/** Uploads the picked file, if there is one, and then publishes. */
export const uploadThenPublish = <T>(
  invoke: Invoke,
  [file, agentId, attempt]: [file: ProfileMedia | undefined, agentId: number, attempt: PublishAttempt],
  publish: (media?: ProfileMedia) => Observable<Result<T>>
): Observable<Result<T>> =>
  file
    ? invoke(UploadMediaUseCase, file, agentId, attempt).pipe(
        switchMap(result => (result.status === 'success' ? publish(result.data) : of(result)))
      )
    : publish()

interface Creation<Item, Draft> {
  draft: Draft
  send: (draft: Draft) => Promise<unknown>
  deleteItem: (id: number) => Promise<unknown>
  /** Items in the stored profile. */
  currentItems: readonly Item[]
  /** Returns the items of a newly loaded profile. */
  getItems: (profile: ProfileFields) => readonly Item[] | null | undefined
  /** Fields that identify an item. Empty ones may be missing in the response. */
  fields: readonly (keyof Item & keyof Draft)[]
}

const idsOf = (items: readonly { id: number }[]) => new Set(items.map(({ id }) => id))

/**
 * Adds an item to the profile only once, even if the responses to earlier attempts were lost. If the agent has changed
 * the draft since, deletes what those attempts have created.
 */
export async function createOnce<Item extends { id: number }, Draft>(
  profiles: AgentProfileRepository,
  attempt: PublishAttempt,
  { draft, send, deleteItem, currentItems, getItems, fields }: Creation<Item, Draft>
): Promise<void> {
  // `currentItems` may already include what an earlier attempt has created.
  const { existingIds = idsOf(currentItems) } = attempt
  const matchesDraft = (sent: unknown) => (item: Item) =>
    fields.every(field => isLooselyEqual(item[field], (sent as Draft)[field]))
  const findNew = async () =>
    getItems(await profiles.fetchAgentProfile())?.filter(({ id }) => !existingIds.has(id)) ?? []
  const isDone = async () => (await findNew()).some(matchesDraft(draft)) && profiles.refreshAgentProfile()

  const isSame = (sent: unknown) => JSON.stringify(sent) === JSON.stringify(draft)
  const isRepeated = [...attempt.abandoned, ...attempt.unconfirmed].some(isSame)
  const outdated = attempt.unconfirmed.filter(sent => !isSame(sent))
  if (outdated.length > 0) {
    const newItems = await runBeforeSending(findNew)
    const shouldKeep = (item: Item) => idsOf(currentItems).has(item.id) || (isRepeated && matchesDraft(draft)(item))
    const surplus = newItems.filter(item => !shouldKeep(item) && outdated.some(sent => matchesDraft(sent)(item)))
    for (const { id } of surplus) await deleteItem(id)
  }
  try {
    if (!isRepeated || !(await runBeforeSending(isDone))) await sendChangeOrThrow({ send: () => send(draft), isDone })
  } catch (error) {
    if (mayHaveSucceeded(error)) {
      attempt.existingIds = existingIds
      attempt.unconfirmed.push(draft)
    }
    throw error
  }
  attempt.clear()
}
