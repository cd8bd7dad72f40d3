import type { Edits } from './edits'

/** Debounces writes: only the newest value is written, after a pause or when the edits are settled. */
export class QuietTime {
  private timer: ReturnType<typeof setTimeout> | undefined
  private write: (() => Promise<unknown>) | undefined
  private ends: ((written?: Promise<unknown>) => void)[] = []

  constructor(private readonly edits: Edits) {}

  /** Resolves when the newest value is written or dropped. */
  wait(time: number, write: () => Promise<unknown>): Promise<unknown> {
    clearTimeout(this.timer)
    this.write = write
    this.timer = setTimeout(this.now, this.edits.isSettling ? 0 : time)
    this.edits.waiting.add(this.now)
    return new Promise(resolve => this.ends.push(resolve))
  }

  drop(): void {
    this.end()
  }

  private readonly now = () => {
    const { write } = this
    this.end(write && this.edits.run(write))
  }

  private end(written?: Promise<unknown>) {
    clearTimeout(this.timer)
    this.edits.waiting.delete(this.now)
    this.write = undefined
    for (const end of this.ends.splice(0)) end(written)
  }
}
