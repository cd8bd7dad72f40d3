import { atom } from 'jotai'

/** The edits of one opening of the flow that are not in the draft yet. */
export class Edits {
  /** Each call writes at once what waits for a quiet moment. */
  readonly waiting = new Set<() => void>()
  private readonly running = new Set<Promise<unknown>>()
  private settling = 0

  /** Then nothing new waits either: a write may pass through more than one quiet time. */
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

/** Stores all that the agent has typed and pressed so far. Await it before anything reads the draft to check or send it. */
export const settleEditsAtom = atom(null, get => get(editsAtom).settle())
