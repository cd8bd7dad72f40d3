import type { CoverMedia } from '@core/agent-profile/AgentProfile'
import { transient } from '@core/container/container'
import { isVerdict } from '@core/network/isVerdict'
import type { AgentMediaForm } from '@service/media/MediaUpload'
import { retry, throwError, timer } from 'rxjs'
import { AgentProfileRepository } from '../../data/AgentProfileRepository'
import { beforeSending } from '../../data/beforeSending'
import { ProfileUseCase } from '../../data/ProfileUseCase'
import { SomeUploadsFailedError } from '../../data/SomeUploadsFailedError'
import type { CoverAttempt } from './CoverAttempt'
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
@transient(AgentProfileRepository)
export class UploadAgentMediaBatchUseCase extends ProfileUseCase<[CoverToSave, CoverAttempt], void> {
  protected run(cover: CoverToSave, attempt: CoverAttempt) {
    return attempt.inTurn(() => this.save(cover, attempt))
  }

  private async save(cover: CoverToSave, attempt: CoverAttempt) {
    const { agentId, uploadParamsList, existingMedia = [], seenMedia, crops = [] } = cover
    // Read anew each time: an upload whose answer got lost is there, too.
    const present = await beforeSending(() => this.profiles.fetchCoverIds(agentId))
    attempt.before ??= present

    const forms = inPlace(uploadParamsList, existingMedia, attempt)
    const missing = forms.filter(form => !attempt.arrivedOf(form))
    if (missing.length > 0) await this.upload(missing, existingMedia, attempt)
    for (const crop of crops) {
      const cut = `${crop.mediaId} ${crop.cropRequest.modifiedFile.uri}`
      if (attempt.cropped.has(cut)) continue
      await this.profiles.cropAgentCoverMedia(crop.mediaId, crop.cropRequest)
      attempt.cropped.add(cut)
    }

    const staying = [...existingMedia, ...forms.map(form => attempt.arrivedOf(form))].map(media => media?.mediaId)
    if (existingMedia.length > 0 && seenMedia) {
      staying.push(...attempt.before.filter(id => !seenMedia.some(({ mediaId }) => mediaId === id)))
    }
    attempt.replaced = present.filter(id => !staying.includes(id))
    await this.profiles.deleteAgentCover(attempt.replaced, agentId)
    attempt.clear()
  }

  private async upload(forms: AgentMediaForm[], kept: readonly CoverMedia[], attempt: CoverAttempt) {
    const keep = (answers: ({ media: number } | undefined)[]) => {
      for (const [index, answer] of answers.entries()) if (answer) attempt.keep(forms[index]!, answer.media)
    }
    try {
      keep(await this.profiles.uploadAgentCoverMediaBatch(forms, kept))
    } catch (error) {
      if (!(error instanceof SomeUploadsFailedError)) throw error
      keep(error.answers)
      throw error.cause
    }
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

/** For who leaves after a failure: the old cover alone is there again. */
@transient(AgentProfileRepository)
export class RestoreCoverUseCase extends ProfileUseCase<[agentId: string, CoverAttempt], void> {
  /** Buyers see both covers until a broken connection or service is there again. */
  override execute(agentId: string, attempt: CoverAttempt) {
    const delay = (error: unknown) => (isVerdict(error) ? throwError(() => error) : timer(10_000))
    return super.execute(agentId, attempt).pipe(retry({ count: 60, delay }))
  }

  protected run(agentId: string, attempt: CoverAttempt) {
    return attempt.inTurn(async () => {
      const { before, replaced } = attempt
      if (!before) return
      const present = await this.profiles.fetchCoverIds(agentId)
      // Once some of it is gone, all of the new one has arrived: that stays.
      const isOldThere = before.every(id => present.includes(id))
      const surplus = present.filter(id => (isOldThere ? !before.includes(id) : replaced.includes(id)))
      if (isOldThere) attempt.forgetArrived()
      await this.profiles.deleteAgentCover(surplus, agentId)
      attempt.clear()
    })
  }
}
