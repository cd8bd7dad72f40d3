import { singleton } from '@core/container/container'
import { AuthTokenRecord } from '@core/network/AuthTokenRecord'
import { inSession } from '../account/inSession'

export class SignedOutError extends Error {
  override name = 'SignedOutError'

  constructor() {
    super('The agent signed out before the request was sent')
  }
}

interface DraftQueue {
  save: Promise<unknown>
  /** Uploads since the last save, including finished ones. */
  uploads: Promise<unknown>[]
  changes: Promise<unknown>[]
}

/** Maximum number of uploads at the same time. Phones load each file into memory to upload it. */
const maxParallelUploads = 4

/**
 * Queues the requests of each draft. A save sends all photos with their captions, so it waits for earlier uploads and
 * changes, and later ones wait for the save. Requests that are still waiting when the agent signs out are never sent.
 */
@singleton(AuthTokenRecord)
export class DraftRequestQueue {
  private readonly queues = new Map<string, DraftQueue>()
  /** Latest change for each `key` of `enqueueChange`. */
  private readonly lastByKey = new Map<string, Promise<unknown>>()

  constructor(private signIn: AuthTokenRecord) {}

  /** Runs a save while no other request of the draft runs. Read the draft inside the task, or old data is sent. */
  enqueueSave<T>(draftId: string, task: () => Promise<T>): Promise<T> {
    const queue = this.queueOf(draftId)
    const result = this.runAfter([queue.save, ...queue.uploads, ...queue.changes], task)
    queue.save = result.catch(() => undefined)
    queue.uploads = []
    queue.changes = []
    return result
  }

  /** Sends an upload after the current save. Only a few uploads run at the same time. */
  enqueueUpload<T>(draftId: string, task: () => Promise<T>): Promise<T> {
    const queue = this.queueOf(draftId)
    const result = this.runAfter([queue.save, queue.uploads.at(-maxParallelUploads)], task)
    queue.uploads.push(result.catch(() => undefined))
    return result
  }

  /**
   * Sends a change to a media item after the current save. Changes with the same `key` run in order, even if they are
   * from different visits to a listing, each of which has its own draft.
   */
  enqueueChange<T>(draftId: string, task: () => Promise<T>, key = ''): Promise<T> {
    const queue = this.queueOf(draftId)
    const result = this.runAfter([queue.save, this.lastByKey.get(key)], task)
    const end = result.catch(() => undefined)
    queue.changes.push(end)
    if (key) this.lastByKey.set(key, end)
    return result
  }

  private queueOf(draftId: string): DraftQueue {
    const queue = this.queues.get(draftId) ?? { save: Promise.resolve(), uploads: [], changes: [] }
    this.queues.set(draftId, queue)
    return queue
  }

  private runAfter<T>(others: (Promise<unknown> | undefined)[], task: () => Promise<T>): Promise<T> {
    return inSession(this.signIn.observe(), async session => {
      await Promise.all(others)
      if (session.isOver) throw new SignedOutError()
      return task()
    })
  }
}
