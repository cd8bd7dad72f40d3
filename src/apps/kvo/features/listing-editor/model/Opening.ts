import type { UnansweredSave } from '@core/network/unansweredSave'
import type { ListingRecord } from '../record/ListingRecord'
import { FormerAnswers } from './FormerAnswers'

/** What the editor was opened with. */
export interface Opened {
  /** Without one, the agent writes a new listing. */
  listing?: { id?: number | string; statusCode?: string }
  /** Whether it may be reposted now; it may, unless this says no. */
  canBeExtended?: boolean
  /** Takes the place of the editor's own way to save from the header. */
  save?: () => unknown
}

/**
 * The time from when a listing is opened in the editor until its screens go away. Whatever was begun in it, ends with
 * it: look at `isOver` after each wait, before anything is changed.
 */
export class Opening {
  isOver = false
  /** The agent has said that what is unsaved may be lost. */
  isGivenUp = false
  /** Nobody knows whether the new listing is on the server. Sent again, it might be there twice. */
  mayBeCreated = false
  unanswered: readonly UnansweredSave<ListingRecord>[] = []
  readonly formerAnswers = new FormerAnswers()
  /** Resolves when the opening is over. */
  readonly end: Promise<void>
  private finish!: () => void
  private last: Promise<unknown> = Promise.resolve()

  constructor(readonly opened: Opened = {}) {
    this.end = new Promise(resolve => {
      this.finish = resolve
    })
  }

  close(): void {
    this.isOver = true
    this.finish()
  }

  /** Begins the work when all that was put in before it is done. It is left out when the opening is over by then. */
  inTurn<T>(work: () => Promise<T>): Promise<T | undefined> {
    const turn = this.last.then(() => (this.isOver ? undefined : work()))
    this.last = turn.catch(() => {})
    return turn
  }
}
