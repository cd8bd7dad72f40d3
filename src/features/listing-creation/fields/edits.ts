import { atom } from 'jotai'

/** The edits of one visit of the flow that aren't stored in the draft yet. */
export class Edits {
  /** Callbacks that write debounced values immediately. */
  readonly waiting = new Set<() => void>()
  private readonly running = new Set<Promise<unknown>>()
  private settling = 0

  /** While true, new edits aren't debounced either, because one write can lead to another. */
  get isSettling(): boolean {
    return this.settling > 0
  }

  get isSettled(): boolean {
    return this.waiting.size === 0 && this.running.size === 0
  }

  run<T>(write: () => Promise<T>): Promise<T> {
    const running = write().finally(() => this.running.delete(running))
    this.running.add(running)
    return running
  }

  async settle(): Promise<void> {
    this.settling += 1
    while (this.waiting.size > 0 || this.running.size > 0) {
      for (const write of [...this.waiting]) write()
      await Promise.allSettled(this.running)
    }
    this.settling -= 1
  }
}

export const editsAtom = atom(() => new Edits())

/** Stores all pending edits. Await this before reading the draft to check or send it. */
export const settleEditsAtom = atom(null, get => get(editsAtom).settle())
