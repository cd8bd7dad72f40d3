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
  /** Those that began or wait since that save. */
  uploads: Promise<unknown>[]
  changes: Promise<unknown>[]
  /** The last change of each matter. */
  matters: Map<string, Promise<unknown>>
}

/** A phone reads each file that it uploads into memory. */
const uploadsAtOnce = 4

/**
 * Who may send something of a draft, and when. A save names every picture with its caption, so it waits until the
 * uploads and changes before it have ended, and later ones wait for it. What still waits when the agent signs out is
 * never sent.
 */
@singleton(AuthTokenRecord)
export class ListingTurns {
  private readonly lines = new Map<string, Line>()

  constructor(private signIn: AuthTokenRecord) {}

  /** Alone. Read the draft in the task, not before, or an older state is sent. */
  save<T>(draftId: string, task: () => Promise<T>): Promise<T> {
    const line = this.lineOf(draftId)
    const turn = this.after([line.save, ...line.uploads, ...line.changes], task)
    line.save = turn.catch(() => undefined)
    line.uploads = []
    line.changes = []
    return turn
  }

  /** Together with a few other uploads. */
  upload<T>(draftId: string, task: () => Promise<T>): Promise<T> {
    const line = this.lineOf(draftId)
    const turn = this.after([line.save, line.uploads.at(-uploadsAtOnce)], task)
    line.uploads.push(turn.catch(() => undefined))
    return turn
  }

  /** Of a picture that is there: at once, unless there is a save. Of one matter, the change that is asked for last stays. */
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
