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

/** What has to be taken back even after the app has ended. */
interface Remains {
  own: number[]
  replaced: number[]
}

const keyOf = ({ mediaFile, modifiedFile, videoEmbedHtml }: AgentMediaForm) =>
  JSON.stringify([mediaFile?.uri, modifiedFile?.uri, videoEmbedHtml])

/**
 * What has come of saving the agent's cover so far: the next press does only what is missing, and who leaves gets the old
 * one.
 */
@singleton()
export class CoverAttempt {
  readonly cropped = new Set<string>()
  /** What makes room for the new media, once all of these have arrived. */
  replaced: readonly number[] = []
  private before: ReadonlySet<number> | undefined
  /** The places of all that was sent. */
  private readonly places = new Set<number>()
  private readonly arrived = new Map<string, Arrived>()
  private readonly own = new Set<number>()
  private last: Promise<unknown> = Promise.resolve()
  private record: MMKVRecord | undefined

  /** Takes over what the last launch has left. */
  private recall(agentId: string) {
    // In browsers, another tab may still be saving.
    if (this.record || Platform.OS === 'web') return
    this.record = new MMKVRecord(openPlainStore('agent-covers'), agentId)
    const { own, replaced }: Remains = JSON.parse(this.record.get() ?? '{"own":[],"replaced":[]}')
    this.replaced = replaced
    for (const id of own) this.own.add(id)
  }

  begin(present: readonly CoverMedia[]) {
    this.before ??= new Set(present.map(({ mediaId }) => mediaId))
  }

  send(forms: readonly AgentMediaForm[]) {
    for (const { sortOrder } of forms) this.places.add(Number(sortOrder))
  }

  keep(form: AgentMediaForm, mediaId: number) {
    this.arrived.set(keyOf(form), { mediaId, sortOrder: Number(form.sortOrder) })
    this.own.add(mediaId)
    this.store()
  }

  replace(ids: readonly number[]) {
    this.replaced = ids
    this.store()
  }

  arrivedOf(form: AgentMediaForm): Arrived | undefined {
    return this.arrived.get(keyOf(form))
  }

  /** Of an upload whose answer got lost, only its place tells. */
  isOwn({ mediaId, sortOrder }: CoverMedia): boolean {
    return this.own.has(mediaId) || (this.before?.has(mediaId) === false && this.places.has(sortOrder))
  }

  /** What has to go for who leaves now. */
  surplus(present: readonly CoverMedia[]): number[] {
    // Once some of the old cover is gone, all of the new one has arrived: that stays.
    const isOldThere = this.replaced.every(id => present.some(({ mediaId }) => mediaId === id))
    // Even if nobody hears that they are gone, they have to be sent again.
    if (isOldThere) this.arrived.clear()
    const isSurplus = (medium: CoverMedia) => (isOldThere ? this.isOwn(medium) : this.replaced.includes(medium.mediaId))
    return present.filter(isSurplus).map(({ mediaId }) => mediaId)
  }

  get isEmpty(): boolean {
    return this.own.size === 0 && this.places.size === 0 && this.replaced.length === 0
  }

  clear() {
    this.before = undefined
    this.replaced = []
    for (const each of [this.cropped, this.places, this.arrived, this.own]) each.clear()
    this.record?.delete()
  }

  /** Leaving waits for what is still being saved. */
  inTurn<T>(agentId: string, run: () => Promise<T>): Promise<T> {
    this.recall(agentId)
    const turn = this.last.then(run)
    this.last = turn.catch(() => undefined)
    return turn
  }

  private store() {
    this.record?.set(JSON.stringify({ own: [...this.own], replaced: [...this.replaced] } satisfies Remains))
  }
}
