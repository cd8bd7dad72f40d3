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
  constructor(readonly uploaded = new Map<string, ProfileMedia>()) {}

  /** What was sent without an answer, and what there was before it. */
  unanswered?: { draft: unknown; known: ReadonlySet<number> }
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
 * Adds something to the profile once, also when the answer to an earlier attempt got lost. If the agent has corrected it
 * since, what came of that attempt goes first.
 */
export async function createOnce<Item extends { id: number }, Draft>(
  profiles: AgentProfileRepository,
  attempt: PublishAttempt,
  { draft, send, remove, present, listOf, fields }: Creation<Item, Draft>
): Promise<void> {
  const find = async (sent: Draft, known: ReadonlySet<number>) =>
    listOf(await profiles.fetchAgentProfile())?.find(
      item => !known.has(item.id) && fields.every(field => (item[field] ?? '') === (sent[field] ?? ''))
    )
  const earlier = attempt.unanswered
  if (earlier && JSON.stringify(earlier.draft) !== JSON.stringify(draft)) {
    // What the agent has seen on the profile meanwhile is meant to stay.
    const outdated = await beforeSending(() => find(earlier.draft as Draft, idsOf(present)))
    if (outdated) await remove(outdated.id)
    attempt.unanswered = undefined
  }
  const known = attempt.unanswered?.known ?? idsOf(present)
  try {
    await settled({
      once: JSON.stringify(draft),
      isRepeatable: true,
      send: () => send(draft),
      isDone: async () => {
        const isThere = (await find(draft, known)) !== undefined
        if (isThere) await profiles.refreshAgentProfile()
        return isThere
      }
    })
  } catch (error) {
    if (mayHaveHappened(error)) attempt.unanswered = { draft, known }
    throw error
  }
  attempt.unanswered = undefined
}
