/**
 * The time from when a listing is opened in the editor until its screens go away. Whatever was begun in it, ends with
 * it: look at `isOver` after each wait, before anything is changed.
 */
export class Opening {
  isOver = false
  /** The agent has said that what is unsaved may be lost. */
  isGivenUp = false
  /** Resolves when the opening is over. */
  readonly end: Promise<void>
  private finish!: () => void
  private last: Promise<unknown> = Promise.resolve()

  constructor() {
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
