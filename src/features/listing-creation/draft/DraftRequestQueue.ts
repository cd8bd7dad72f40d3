import { singleton } from '@core/container/container'
import { AuthTokenRecord } from '@core/network/AuthTokenRecord'
import { inSession } from '../account/inSession'

export class SignedOutError extends Error {
  override name = 'SignedOutError'

  constructor() {
    super('The agent signed out before it was their turn')
  }
}

interface Line {
  save: Promise<unknown>
  /** Uploads started or queued since the last save. */
  uploads: Promise<unknown>[]
  changes: Promise<unknown>[]
  /** The last change by `matter`. */
  matters: Map<string, Promise<unknown>>
}

/** Limited, because phones load each file into memory for its upload. */
const uploadsAtOnce = 4

/**
 * Puts a draft's requests in order. A save sends all photos with their captions, so it waits for earlier uploads and
 * changes, and later ones wait for the save. What is still waiting when the agent signs out is never sent.
 */
@singleton(AuthTokenRecord)
export class DraftRequestQueue {
  private readonly lines = new Map<string, Line>()

  constructor(private signIn: AuthTokenRecord) {}

  /** Runs the task alone. Read the draft inside the task, or you send an old state. */
  save<T>(draftId: string, task: () => Promise<T>): Promise<T> {
    const line = this.lineOf(draftId)
    const turn = this.after([line.save, ...line.uploads, ...line.changes], task)
    line.save = turn.catch(() => undefined)
    line.uploads = []
    line.changes = []
    return turn
  }

  /** Runs the task in parallel with a few other uploads. */
  upload<T>(draftId: string, task: () => Promise<T>): Promise<T> {
    const line = this.lineOf(draftId)
    const turn = this.after([line.save, line.uploads.at(-uploadsAtOnce)], task)
    line.uploads.push(turn.catch(() => undefined))
    return turn
  }

  /** Changes an existing media item, after any save under way. Changes with the same `matter` run in order. */
  change<T>(draftId: string, task: () => Promise<T>, matter = ''): Promise<T> {
    const line = this.lineOf(draftId)
    const turn = this.after([line.save, line.matters.get(matter)], task)
    const end = turn.catch(() => undefined)
    line.changes.push(end)
    if (matter) line.matters.set(matter, end)
    return turn
  }

  private lineOf(draftId: string): Line {
    const line = this.lines.get(draftId) ?? { save: Promise.resolve(), uploads: [], changes: [], matters: new Map() }
    this.lines.set(draftId, line)
    return line
  }

  private after<T>(others: (Promise<unknown> | undefined)[], task: () => Promise<T>): Promise<T> {
    return inSession(this.signIn.observe(), async session => {
      await Promise.all(others)
      if (session.isOver) throw new SignedOutError()
      return task()
    })
  }
}
