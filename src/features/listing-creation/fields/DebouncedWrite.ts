import type { Edits } from './edits'

/** Debounces writes: only the newest value is written, after a pause or when all pending edits are flushed. */
export class DebouncedWrite {
  private timer: ReturnType<typeof setTimeout> | undefined
  private write: (() => Promise<unknown>) | undefined
  private resolvers: ((result?: Promise<unknown>) => void)[] = []

  constructor(private readonly edits: Edits) {}

  /** Resolves when the newest value has been written or cancelled. */
  schedule(time: number, write: () => Promise<unknown>): Promise<unknown> {
    clearTimeout(this.timer)
    this.write = write
    this.timer = setTimeout(this.flush, this.edits.isFlushing ? 0 : time)
    this.edits.debouncedWrites.add(this.flush)
    return new Promise(resolve => this.resolvers.push(resolve))
  }

  cancel(): void {
    this.finish()
  }

  private readonly flush = () => {
    const { write } = this
    this.finish(write && this.edits.run(write))
  }

  private finish(result?: Promise<unknown>) {
    clearTimeout(this.timer)
    this.edits.debouncedWrites.delete(this.flush)
    this.write = undefined
    for (const finish of this.resolvers.splice(0)) finish(result)
  }
}
