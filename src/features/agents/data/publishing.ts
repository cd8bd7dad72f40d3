import type { ProfileMedia } from '@core/agent-profile/AgentProfile'
import { transient } from '@core/container/container'
import { mayHaveHappened } from '@core/network/mayHaveHappened'
import { settled } from '@core/network/settled'
import type { Result } from '@core/results/Result'
import type { Invoke } from '@core/results/rootContainer'
import { MediaClasses, MediaTypes, StatusCodes } from '@service/media/mediaCodes'
import { type Observable, of, switchMap } from 'rxjs'
import { pickedFile } from '../parts/pickedFiles'
import { AgentProfileRepository } from './AgentProfileRepository'
import { beforeSending } from './beforeSending'
import type { ProfileFields } from './ProfileRecord'
import { ProfileUseCase } from './ProfileUseCase'

/** What earlier attempts to publish a post or an event have left: the next one does only what is still missing. */
export class PublishAttempt {
  readonly uploaded = new Map<string, ProfileMedia>()
  /** What there was before the first one that got no answer. */
  known?: ReadonlySet<number>
  /** Sent without an answer since the form was opened: what is corrected goes. */
  unanswered: unknown[] = []
  /** The same of earlier openings: what is written now may be something else, which takes none of it away. */
  left: unknown[] = []

  /** When the form opens again. */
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

/** Uploads a picture or a document from the phone, unless an earlier attempt has. */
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
      // The class of the agent's own photo would replace that one.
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

/** Publishes with the picked file, which is uploaded first, or without one. */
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
  /** What there is on the profile, as far as the phone knows. */
  present: readonly Item[]
  /** The same in a profile that was fetched anew. */
  listOf: (profile: ProfileFields) => readonly Item[] | null | undefined
  /** What tells it from others. An empty field may come back as none. */
  fields: readonly (keyof Item & keyof Draft)[]
}

const idsOf = (items: readonly { id: number }[]) => new Set(items.map(({ id }) => id))

/**
 * Adds something to the profile once, also when the answers to earlier attempts got lost. If the agent has corrected it
 * since, what came of those goes first.
 */
export async function createOnce<Item extends { id: number }, Draft>(
  profiles: AgentProfileRepository,
  attempt: PublishAttempt,
  { draft, send, remove, present, listOf, fields }: Creation<Item, Draft>
): Promise<void> {
  // Since then, the agent may have seen what has arrived.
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
    if (!isRepeated || !(await beforeSending(isDone))) await settled({ send: () => send(draft), isDone })
  } catch (error) {
    if (mayHaveHappened(error)) {
      attempt.known = known
      attempt.unanswered.push(draft)
    }
    throw error
  }
  attempt.clear()
}
