import { atom } from 'jotai'

/** The changes in one visit to the editor that aren't stored in the draft yet. */
export class Edits {
  /** Callbacks that write debounced values immediately. */
  readonly debouncedWrites = new Set<() => void>()
  private readonly running = new Set<Promise<unknown>>()
  private flushes = 0

  /**
   * Whether pending edits are being stored. Meanwhile, new edits are stored without a delay, because they may result
   * from the pending ones.
   */
  get isFlushing(): boolean {
    return this.flushes > 0
  }

  get isIdle(): boolean {
    return this.debouncedWrites.size === 0 && this.running.size === 0
  }

  run<T>(write: () => Promise<T>): Promise<T> {
    const running = write().finally(() => this.running.delete(running))
    this.running.add(running)
    return running
  }

  async flush(): Promise<void> {
    this.flushes += 1
    while (this.debouncedWrites.size > 0 || this.running.size > 0) {
      for (const write of [...this.debouncedWrites]) write()
      await Promise.allSettled(this.running)
    }
    this.flushes -= 1
  }
}

export const editsAtom = atom(() => new Edits())

/** Stores all pending edits. Await this before reading the draft to check or send it. */
export const flushEditsAtom = atom(null, get => get(editsAtom).flush())
