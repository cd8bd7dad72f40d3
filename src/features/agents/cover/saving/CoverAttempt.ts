import type { CoverMedia } from '@core/agent-profile/AgentProfile'
import { singleton } from '@core/container/container'
import { MMKVRecord } from '@core/storage/MMKVRecord'
import { openPlainStore } from '@platform/plainStore'
import type { AgentMediaForm } from '@service/media/MediaUpload'
import { Platform } from 'react-native'

interface Arrived {
  mediaId: number
  sortOrder: number
}

/** IDs of media that must be deleted even if the app ends first. */
interface Remains {
  surplus: number[]
  replaced: number[]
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
  private before: ReadonlySet<number> | undefined
  /** `sortOrder` of all media that were sent. */
  private readonly places = new Set<number>()
  private readonly arrived = new Map<string, Arrived>()
  /** Media to delete if the agent leaves now. */
  private surplus = new Set<number>()
  private last: Promise<unknown> = Promise.resolve()
  private record: MMKVRecord | undefined

  /** Loads what was left to do when the app last ended. */
  private recall(agentId: string) {
    // In browsers, another tab may still be saving.
    if (this.record || Platform.OS === 'web') return
    this.record = new MMKVRecord(openPlainStore('agent-covers'), agentId)
    const { surplus, replaced }: Remains = JSON.parse(this.record.get() ?? '{"surplus":[],"replaced":[]}')
    this.surplus = new Set(surplus)
    this.replaced = replaced
  }

  begin(present: readonly CoverMedia[]) {
    this.before ??= new Set(present.map(({ mediaId }) => mediaId))
    this.accept(present)
  }

  send(forms: readonly AgentMediaForm[]) {
    for (const { sortOrder } of forms) this.places.add(Number(sortOrder))
  }

  keep(form: AgentMediaForm, mediaId: number) {
    this.arrived.set(keyOf(form), { mediaId, sortOrder: Number(form.sortOrder) })
    this.surplus.add(mediaId)
    this.store()
  }

  replace(ids: readonly number[]) {
    this.replaced = ids
    this.store()
  }

  /** Keeps the new cover if the agent leaves, because the old one may soon be gone. */
  keepNew() {
    this.surplus = new Set(this.replaced)
    this.replace([])
  }

  arrivedOf(form: AgentMediaForm): Arrived | undefined {
    return this.arrived.get(keyOf(form))
  }

  isOwn(medium: CoverMedia): boolean {
    return this.surplus.has(medium.mediaId) || this.hasArrived(medium) || this.isLost(medium)
  }

  takeBack(present: readonly CoverMedia[]): number[] {
    const isNewStaying = this.accept(present)
    const isSurplus = (medium: CoverMedia) => this.surplus.has(medium.mediaId) || (!isNewStaying && this.isLost(medium))
    const surplus = present.filter(isSurplus).map(({ mediaId }) => mediaId)
    // These have to be uploaded again, even if the response to their deletion gets lost.
    for (const [key, { mediaId }] of this.arrived) if (surplus.includes(mediaId)) this.arrived.delete(key)
    return surplus
  }

  /** Once part of the old cover is gone, keeps the new one, and marks the rest of the old one for deletion. */
  private accept(present: readonly CoverMedia[]): boolean {
    if (this.replaced.every(id => present.some(({ mediaId }) => mediaId === id))) return false
    this.keepNew()
    return true
  }

  private hasArrived({ mediaId }: CoverMedia): boolean {
    return [...this.arrived.values()].some(each => each.mediaId === mediaId)
  }

  /** Whether this is an upload whose response was lost. Only its position can tell. */
  private isLost(medium: CoverMedia): boolean {
    const isNew = this.before?.has(medium.mediaId) === false && !this.hasArrived(medium)
    return isNew && this.places.has(medium.sortOrder)
  }

  get isEmpty(): boolean {
    return this.surplus.size === 0 && this.places.size === 0 && this.replaced.length === 0
  }

  clear() {
    this.before = undefined
    this.replaced = []
    for (const each of [this.cropped, this.places, this.arrived, this.surplus]) each.clear()
    this.record?.delete()
  }

  /** Runs one task at a time, so that leaving waits for a save that is still running. */
  inTurn<T>(agentId: string, run: () => Promise<T>): Promise<T> {
    this.recall(agentId)
    const turn = this.last.then(run)
    this.last = turn.catch(() => undefined)
    return turn
  }

  private store() {
    this.record?.set(JSON.stringify({ surplus: [...this.surplus], replaced: [...this.replaced] } satisfies Remains))
  }
}
