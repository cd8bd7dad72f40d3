import type { AgentMediaForm } from '@service/media/MediaUpload'

interface Arrived {
  mediaId: number
  sortOrder: number
}

const keyOf = ({ mediaFile, modifiedFile, videoEmbedHtml }: AgentMediaForm) =>
  JSON.stringify([mediaFile?.uri, modifiedFile?.uri, videoEmbedHtml])

/** What has come of saving a cover so far: the next press does only what is missing, and who leaves gets the old one. */
export class CoverAttempt {
  /** The media that were there at first; nothing while there is nothing to take back. */
  before: number[] | undefined
  /** What makes room for the new ones. */
  replaced: number[] = []
  readonly cropped = new Set<string>()
  private readonly arrived = new Map<string, Arrived>()
  private last: Promise<unknown> = Promise.resolve()

  keep(form: AgentMediaForm, mediaId: number) {
    this.arrived.set(keyOf(form), { mediaId, sortOrder: Number(form.sortOrder) })
  }

  arrivedOf(form: AgentMediaForm): Arrived | undefined {
    return this.arrived.get(keyOf(form))
  }

  /** Before they are taken back: even if nobody hears that they are gone, they have to be sent again. */
  forgetArrived() {
    this.arrived.clear()
  }

  clear() {
    this.before = undefined
    this.replaced = []
    this.cropped.clear()
    this.arrived.clear()
  }

  /** Leaving waits for what is still being saved. */
  inTurn<T>(run: () => Promise<T>): Promise<T> {
    const turn = this.last.then(run)
    this.last = turn.catch(() => undefined)
    return turn
  }
}
