import type { ProfileMedia } from '@core/agent-profile/AgentProfile'
import { transient } from '@core/container/container'
import { mayHaveSucceeded } from '@core/network/mayHaveSucceeded'
import { sendChangeOrThrow } from '@core/network/sendChangeOrThrow'
import type { Result } from '@core/results/Result'
import type { Invoke } from '@core/results/rootContainer'
import { MediaClasses, MediaTypes, StatusCodes } from '@service/media/mediaCodes'
import { type Observable, of, switchMap } from 'rxjs'
import { pickedFile } from '../parts/pickedFiles'
import { AgentProfileRepository } from './AgentProfileRepository'
import { beforeSending } from './beforeSending'
import type { ProfileFields } from './ProfileRecord'
import { ProfileUseCase } from './ProfileUseCase'

/** What earlier attempts to publish a post or event have left, so that the next one only does what is missing. */
export class PublishAttempt {
  readonly uploaded = new Map<string, ProfileMedia>()
  /** IDs of the items that existed before the first attempt without a response. */
  known?: ReadonlySet<number>
  /** Drafts sent without a response since the form was opened. If the agent has changed the draft, they are deleted. */
  unanswered: unknown[] = []
  /** The same for earlier openings of the form. These are kept, because the agent may now be writing something else. */
  left: unknown[] = []

  /** Call when the form opens again. */
  leaveBehind() {
    this.left.push(...this.unanswered)
    this.unanswered = []
  }

  clear() {
    this.known = undefined
    this.unanswered = []
    this.left = []
  }
}

/** Uploads an image or document from the phone, unless an earlier attempt has done so. */
@transient(AgentProfileRepository)
export class UploadMediaUseCase extends ProfileUseCase<
  [file: ProfileMedia, agentId: number, attempt: PublishAttempt],
  ProfileMedia
> {
  protected async run({ mediaUrl: uri, mimeType: type }: ProfileMedia, agentId: number, attempt: PublishAttempt) {
    const there = attempt.uploaded.get(uri)
    if (there) return there
    const isPicture = type.startsWith('image/')
    const answer = await this.profiles.uploadMedia({
      ownerId: String(agentId),
      userId: agentId,
      mediaType: isPicture ? MediaTypes.Image : MediaTypes.Pdf,
      // The class of the agent's own photo would replace that photo.
      mediaClass: isPicture ? MediaClasses.Elogo : MediaClasses.Appdf,
      caption: '',
      statusCode: StatusCodes.Act,
      mediaFile: { uri, type, name: pickedFile(uri).name }
    })
    const { media: mediaId, mimeType, cdn } = answer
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
  remove: (id: number) => Promise<unknown>
  /** The items on the profile, as far as the phone knows. */
  present: readonly Item[]
  /** Returns the same items from a newly loaded profile. */
  listOf: (profile: ProfileFields) => readonly Item[] | null | undefined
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
  { draft, send, remove, present, listOf, fields }: Creation<Item, Draft>
): Promise<void> {
  // `present` may already include what an earlier attempt has created.
  const { known = idsOf(present) } = attempt
  const isSent = (sent: unknown) => (item: Item) =>
    fields.every(field => (item[field] ?? '') === ((sent as Draft)[field] ?? ''))
  const findNew = async () => listOf(await profiles.fetchAgentProfile())?.filter(({ id }) => !known.has(id)) ?? []
  const isDone = async () => (await findNew()).some(isSent(draft)) && profiles.refreshAgentProfile()

  const isSame = (sent: unknown) => JSON.stringify(sent) === JSON.stringify(draft)
  const isRepeated = [...attempt.left, ...attempt.unanswered].some(isSame)
  const outdated = attempt.unanswered.filter(sent => !isSame(sent))
  if (outdated.length > 0) {
    const added = await beforeSending(findNew)
    const mayStay = (item: Item) => idsOf(present).has(item.id) || (isRepeated && isSent(draft)(item))
    const surplus = added.filter(item => !mayStay(item) && outdated.some(sent => isSent(sent)(item)))
    for (const { id } of surplus) await remove(id)
  }
  try {
    if (!isRepeated || !(await beforeSending(isDone))) await sendChangeOrThrow({ send: () => send(draft), isDone })
  } catch (error) {
    if (mayHaveSucceeded(error)) {
      attempt.known = known
      attempt.unanswered.push(draft)
    }
    throw error
  }
  attempt.clear()
}
