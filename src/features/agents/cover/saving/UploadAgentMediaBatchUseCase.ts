import type { CoverMedia } from '@core/agent-profile/AgentProfile'
import { transient } from '@core/container/container'
import { isVerdict } from '@core/network/isVerdict'
import type { AgentMediaForm } from '@service/media/MediaUpload'
import { retry, throwError, timer } from 'rxjs'
import { AgentProfileRepository } from '../../data/AgentProfileRepository'
import { beforeSending } from '../../data/beforeSending'
import { ProfileUseCase } from '../../data/ProfileUseCase'
import { CoverAttempt } from './CoverAttempt'
import type { CropOfCover } from './coverUseCases'

export interface CoverToSave {
  agentId: string
  /** New media in their order, without `sortOrder`. They come behind those that stay. */
  uploadParamsList: readonly AgentMediaForm[]
  /** What stays of the present cover. */
  existingMedia?: readonly CoverMedia[]
  /** The cover as the agent has seen it: where some of it stays, so does what was added elsewhere. */
  seenMedia?: readonly CoverMedia[]
  /** New cuts of photos that stay. */
  crops?: readonly CropOfCover[]
}

/** Puts the new cover up before it takes the old one down, so that no failure leaves the agent without one. */
@transient(AgentProfileRepository, CoverAttempt)
export class UploadAgentMediaBatchUseCase extends ProfileUseCase<[CoverToSave], void> {
  constructor(
    profiles: AgentProfileRepository,
    private attempt: CoverAttempt
  ) {
    super(profiles)
  }

  protected run(cover: CoverToSave) {
    return this.attempt.inTurn(cover.agentId, () => this.save(cover))
  }

  private async save(cover: CoverToSave) {
    const { attempt } = this
    const { agentId, uploadParamsList, existingMedia = [], seenMedia, crops = [] } = cover
    // Read anew each time: an upload whose answer got lost is there, too.
    const present = await beforeSending(() => this.profiles.fetchCover(agentId))
    attempt.begin(present)

    const forms = inPlace(uploadParamsList, existingMedia, attempt)
    const missing = forms.filter(form => !attempt.arrivedOf(form))
    if (missing.length > 0) {
      attempt.send(missing)
      await this.profiles.uploadAgentCoverMediaBatch(missing, existingMedia, (form, { media }) =>
        attempt.keep(form, media)
      )
    }
    for (const crop of crops) {
      const cut = `${crop.mediaId} ${crop.cropRequest.modifiedFile.uri}`
      if (attempt.cropped.has(cut)) continue
      await this.profiles.cropAgentCoverMedia(crop.mediaId, crop.cropRequest)
      attempt.cropped.add(cut)
    }

    const staying = [...existingMedia, ...forms.map(form => attempt.arrivedOf(form))].map(media => media?.mediaId)
    const isOfOthers = (medium: CoverMedia) =>
      !attempt.isOwn(medium) && seenMedia?.some(({ mediaId }) => mediaId === medium.mediaId) === false
    const replaced = present.filter(
      medium => !staying.includes(medium.mediaId) && !(existingMedia.length > 0 && isOfOthers(medium))
    )
    attempt.replace(replaced.map(({ mediaId }) => mediaId))
    await this.profiles.deleteAgentCover(attempt.replaced, agentId)
    attempt.clear()
  }
}

/** Files arrive in any order, so each says where it belongs. */
function inPlace(forms: readonly AgentMediaForm[], kept: readonly CoverMedia[], attempt: CoverAttempt) {
  let last = Math.max(-1, ...kept.map(({ sortOrder }) => sortOrder))
  return forms.map(form => {
    last = Math.max(last + 1, attempt.arrivedOf(form)?.sortOrder ?? 0)
    return { ...form, sortOrder: String(last) }
  })
}

/** For who leaves after a failure, or whose app has ended meanwhile: the old cover alone is there again. */
@transient(AgentProfileRepository, CoverAttempt)
export class RestoreCoverUseCase extends ProfileUseCase<[agentId: string], void> {
  constructor(
    profiles: AgentProfileRepository,
    private attempt: CoverAttempt
  ) {
    super(profiles)
  }

  /** Buyers see both covers until a broken connection or service is there again. */
  override execute(agentId: string) {
    const delay = (error: unknown) => (isVerdict(error) ? throwError(() => error) : timer(10_000))
    return super.execute(agentId).pipe(retry({ count: 60, delay }))
  }

  protected run(agentId: string) {
    const { attempt } = this
    return attempt.inTurn(agentId, async () => {
      if (attempt.isEmpty) return
      await this.profiles.deleteAgentCover(attempt.takeBack(await this.profiles.fetchCover(agentId)), agentId)
      attempt.clear()
    })
  }
}
