import type { UnconfirmedSave } from '@core/network/unconfirmedSave'
import type { ListingRecord } from '../record/ListingRecord'
import { FormerAnswers } from './FormerAnswers'

/** Parameters for opening the editor. */
export interface Opened {
  /** Missing for a new listing. */
  listing?: { id?: number | string; statusCode?: string }
  /** Whether the listing can be reposted now. Defaults to true. */
  canBeExtended?: boolean
  /** Replaces the editor's own save action in the header. */
  save?: () => unknown
}

/**
 * The time during which a listing is open in the editor. Check `isOver` after each `await`, before you change anything.
 */
export class Opening {
  isOver = false
  /** Whether the agent has agreed to lose unsaved changes. */
  isGivenUp = false
  /** Whether the new listing may already be on the server. Sending it again could create a duplicate. */
  mayBeCreated = false
  unanswered: readonly UnconfirmedSave<ListingRecord>[] = []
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

  /** Runs the work after everything that was queued before it. Skips it if the opening is over by then. */
  inTurn<T>(work: () => Promise<T>): Promise<T | undefined> {
    const turn = this.last.then(() => (this.isOver ? undefined : work()))
    this.last = turn.catch(() => {})
    return turn
  }
}
