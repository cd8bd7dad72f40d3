import type { UnconfirmedSave } from '@core/network/unconfirmedSave'
import type { MediaClass } from '../../../base/constants/media'
import type { ListingRecord } from '../record/ListingRecord'
import { FormerAnswers } from './FormerAnswers'

export interface EditorParams {
  /** Missing for a new listing. */
  listing?: { id?: number | string; statusCode?: string }
  /** Whether the listing can be reposted now. Defaults to true. */
  canBeExtended?: boolean
  /** Replaces the editor's own save action in the header. */
  save?: () => unknown
}

/**
 * One listing open in the editor, from opening to closing. Check `isClosed` after each `await`, before you change
 * anything.
 */
export class EditorSession {
  isClosed = false
  /** Whether the agent has agreed to lose unsaved changes. */
  canDiscardChanges = false
  /** Whether the new listing may already be on the server. Sending it again could create a duplicate. */
  mayBeCreated = false
  unconfirmedSaves: readonly UnconfirmedSave<ListingRecord>[] = []
  readonly formerAnswers = new FormerAnswers()
  /**
   * The last upload of each media class. Uploads of a class run one after another, in the order in which the files were
   * chosen. New files don't wait for those of an earlier visit, which can take minutes.
   */
  readonly lastUploads = new Map<MediaClass, Promise<void>>()
  /** Resolves when the session ends. */
  readonly end: Promise<void>
  private finish!: () => void
  private last: Promise<unknown> = Promise.resolve()

  constructor(readonly params: EditorParams = {}) {
    this.end = new Promise(resolve => {
      this.finish = resolve
    })
  }

  close(): void {
    this.isClosed = true
    this.finish()
  }

  /** Runs the work after everything that was queued before it. Skips it if the session has ended by then. */
  enqueue<T>(work: () => Promise<T>): Promise<T | undefined> {
    const task = this.last.then(() => (this.isClosed ? undefined : work()))
    this.last = task.catch(() => {})
    return task
  }
}
