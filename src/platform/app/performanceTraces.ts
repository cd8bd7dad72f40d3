const started = new Map<string, number>()

/** Measures how long a task takes, such as a part of the start-up. */
export const PerformanceMonitor = {
  async startTrace(name: string): Promise<void> {
    started.set(name, performance.now())
  },

  /** Resolves to the time since the trace was started, in ms. */
  async stopTrace(name: string): Promise<number> {
    const start = started.get(name)
    started.delete(name)
    return start === undefined ? 0 : Math.round(performance.now() - start)
  }
}
