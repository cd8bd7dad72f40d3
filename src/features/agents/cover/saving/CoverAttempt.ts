import type { CoverMedia } from '@core/agent-profile/AgentProfile'
import { singleton } from '@core/container/container'
import { MMKVRecord } from '@core/storage/MMKVRecord'
import { openPlainStore } from '@platform/storage/plainStore'
import type { AgentMediaForm } from '@service/media/MediaUpload'
import { Platform } from 'react-native'

interface UploadedMedia {
  mediaId: number
  sortOrder: number
}

/** IDs of media that must be deleted, even after a restart of the app. */
interface PendingDeletions {
  surplus: number[]
  replaced: number[]
  /** Media IDs of the cover before the attempt. Missing in records of older versions of the app. */
  initial?: number[]
}

const keyOf = ({ mediaFile, modifiedFile, videoEmbedHtml }: AgentMediaForm) =>
  JSON.stringify([mediaFile?.uri, modifiedFile?.uri, videoEmbedHtml])

/**
 * State of an unfinished attempt to save the cover. The next attempt only does what is missing. If the agent leaves
 * instead, the old cover is restored.
 */
@singleton()
export class CoverAttempt {
  readonly cropped = new Set<string>()
  /** Old media to delete once all new ones have been uploaded. */
  replaced: readonly number[] = []
  private initialMediaIds: Set<number> | undefined
  /** `sortOrder` of each upload whose response was lost. */
  private readonly unconfirmedPositions = new Set<number>()
  private readonly uploaded = new Map<string, UploadedMedia>()
  /** Media to delete if the agent leaves now. */
  private surplus = new Set<number>()
  private lastTask: Promise<unknown> = Promise.resolve()
  private record: MMKVRecord | undefined

  /** Loads the deletions that were still pending when the app was last closed. */
  private loadPendingDeletions(agentId: string) {
    // Don't load pending deletions in browsers, where another tab may still be saving the cover.
    if (this.record || Platform.OS === 'web') return
    this.record = new MMKVRecord(openPlainStore('agent-covers'), agentId)
    const pending: PendingDeletions = JSON.parse(this.record.get() ?? '{"surplus":[],"replaced":[]}')
    this.surplus = new Set(pending.surplus)
    this.replaced = pending.replaced
    this.initialMediaIds = pending.initial && new Set(pending.initial)
  }

  startAttempt(current: readonly CoverMedia[]) {
    this.initialMediaIds ??= new Set(current.map(({ mediaId }) => mediaId))
    this.keepNewIfOldIsIncomplete(current)
  }

  recordUnconfirmed({ sortOrder }: AgentMediaForm) {
    this.unconfirmedPositions.add(Number(sortOrder))
  }

  recordUploaded(form: AgentMediaForm, mediaId: number) {
    this.uploaded.set(keyOf(form), { mediaId, sortOrder: Number(form.sortOrder) })
    this.surplus.add(mediaId)
    this.persist()
  }

  /** Call this when the agent has deleted part of the cover here, so that it doesn't count as deleted elsewhere. */
  recordDeleted(mediaId: number) {
    if (this.initialMediaIds?.delete(mediaId)) this.persist()
  }

  markReplaced(ids: readonly number[]) {
    this.replaced = ids
    this.persist()
  }

  /**
   * Call this once the old cover may be incomplete. If the agent leaves after that, the new cover is kept, and the rest
   * of the old one is deleted.
   */
  keepNewCover() {
    this.surplus = new Set(this.replaced)
    this.markReplaced([])
  }

  findUploaded(form: AgentMediaForm): UploadedMedia | undefined {
    return this.uploaded.get(keyOf(form))
  }

  isFromThisAttempt(medium: CoverMedia): boolean {
    return this.surplus.has(medium.mediaId) || this.isConfirmedUpload(medium) || this.isUnconfirmedUpload(medium)
  }

  /**
   * Whether to hide a media item as soon as the agent leaves. While `replaced` has old media, the cover has to be loaded
   * first to know whether the old or the new media will be deleted.
   */
  isHidden(medium: CoverMedia): boolean {
    return this.replaced.length === 0 && (this.surplus.has(medium.mediaId) || this.isUnconfirmedUpload(medium))
  }

  /** Returns the IDs of the media to delete when the agent leaves. */
  findMediaToDiscard(current: readonly CoverMedia[]): number[] {
    const isNewKept = this.keepNewIfOldIsIncomplete(current)
    if (this.isOldReplacedElsewhere(current)) return []
    const isSurplus = (medium: CoverMedia) =>
      this.surplus.has(medium.mediaId) || (!isNewKept && this.isUnconfirmedUpload(medium))
    const surplus = current.filter(isSurplus).map(({ mediaId }) => mediaId)
    // Forget these uploads. Their files have to be uploaded again, even if the response to the deletion is lost.
    for (const [key, { mediaId }] of this.uploaded) if (surplus.includes(mediaId)) this.uploaded.delete(key)
    return surplus
  }

  /** Once part of the old cover is gone, keeps the new one, and marks the rest of the old one for deletion. */
  private keepNewIfOldIsIncomplete(current: readonly CoverMedia[]): boolean {
    if (this.replaced.every(id => current.some(({ mediaId }) => mediaId === id))) return false
    this.keepNewCover()
    return true
  }

  /** Whether all of the old cover was deleted on another device, where the agent may also have completed the new one. */
  private isOldReplacedElsewhere(current: readonly CoverMedia[]): boolean {
    const oldIds = [...(this.initialMediaIds ?? [])]
    const isDeletedElsewhere = (id: number) => !this.surplus.has(id) && !current.some(({ mediaId }) => mediaId === id)
    return oldIds.length > 0 && oldIds.every(isDeletedElsewhere)
  }

  private isConfirmedUpload({ mediaId }: CoverMedia): boolean {
    return [...this.uploaded.values()].some(each => each.mediaId === mediaId)
  }

  /** Whether this is an upload whose response was lost. Such uploads can only be recognised by their position. */
  private isUnconfirmedUpload(medium: CoverMedia): boolean {
    const isNew = this.initialMediaIds?.has(medium.mediaId) === false && !this.isConfirmedUpload(medium)
    return isNew && this.unconfirmedPositions.has(medium.sortOrder)
  }

  get isEmpty(): boolean {
    return this.surplus.size === 0 && this.unconfirmedPositions.size === 0 && this.replaced.length === 0
  }

  clear() {
    this.initialMediaIds = undefined
    this.replaced = []
    for (const each of [this.cropped, this.unconfirmedPositions, this.uploaded, this.surplus]) each.clear()
    this.record?.delete()
  }

  /** Runs one task at a time, so that leaving waits for a save that is still running. */
  enqueue<T>(agentId: string, run: () => Promise<T>): Promise<T> {
    this.loadPendingDeletions(agentId)
    const task = this.lastTask.then(run)
    this.lastTask = task.catch(() => undefined)
    return task
  }

  private persist() {
    const pending: PendingDeletions = {
      surplus: [...this.surplus],
      replaced: [...this.replaced],
      initial: this.initialMediaIds && [...this.initialMediaIds]
    }
    this.record?.set(JSON.stringify(pending))
  }
}
