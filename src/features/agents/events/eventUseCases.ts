import type { ProfileMedia } from '@core/agent-profile/AgentProfile'
import type { EventDraft } from '@core/agent-profile/ProfileEvent'
import { transient } from '@core/container/container'
import { MediaClasses, MediaTypes, StatusCodes } from '@service/media/mediaCodes'
import { AgentProfileRepository } from '../data/AgentProfileRepository'
import { ProfileUseCase } from '../data/ProfileUseCase'
import { isUnconfirmed } from '../frame/failureTexts'
import { pickedFile } from '../parts/pickedFiles'

type EventToDelete = { agentId: number; eventId: number }

@transient(AgentProfileRepository)
export class DeleteAgentEventUseCase extends ProfileUseCase<[EventToDelete], { isSuccess: boolean }> {
  protected run(event: EventToDelete) {
    return this.profiles.deleteAgentEvent(event)
  }
}

type Picture = { uri: string; type: string; agentId: number }

@transient(AgentProfileRepository)
export class UploadMediaUseCase extends ProfileUseCase<[Picture], ProfileMedia> {
  protected async run({ uri, type, agentId }: Picture) {
    const { media, mimeType, cdn } = await this.profiles.uploadMedia({
      ownerId: String(agentId),
      userId: agentId,
      mediaType: MediaTypes.Image,
      mediaClass: MediaClasses.Elogo,
      caption: '',
      statusCode: StatusCodes.Act,
      mediaFile: { uri, type, name: pickedFile(uri).name }
    })
    return { mediaId: media, mediaUrl: cdn?.converted || cdn?.original || '', mimeType: mimeType || type }
  }
}

/** The events that there were before an attempt to add one whose answer got lost. */
export interface Unconfirmed {
  known?: ReadonlySet<number>
}

const told = [
  'eventName',
  'description',
  'eventType',
  'eventFormat',
  'address',
  'link',
  'listingId',
  'startDate',
  'startTime',
  'endDate',
  'endTime'
] as const

@transient(AgentProfileRepository)
export class CreateAgentEventUseCase extends ProfileUseCase<
  [EventDraft & { agentId: number }, Unconfirmed, readonly { id: number }[]],
  void
> {
  /** Looks first whether an earlier attempt has arrived after all. */
  protected async run(
    event: EventDraft & { agentId: number },
    unconfirmed: Unconfirmed,
    events: readonly { id: number }[]
  ) {
    if (unconfirmed.known && (await this.hasArrived(event, unconfirmed.known))) return
    const known = unconfirmed.known ?? new Set(events.map(({ id }) => id))
    try {
      await this.profiles.createAgentEvent(event)
    } catch (error) {
      if (!isUnconfirmed(error)) throw error
      unconfirmed.known = known
      if (!(await this.hasArrived(event, known).catch(() => false))) throw error
    }
  }

  private async hasArrived(event: EventDraft, known: ReadonlySet<number>) {
    const { agentEvents } = await this.profiles.fetchAgentProfile()
    const isThere = agentEvents?.some(
      each => !known.has(each.id) && told.every(field => (each[field] ?? '') === (event[field] ?? ''))
    )
    if (isThere) await this.profiles.refreshAgentProfile()
    return isThere === true
  }
}
