const started = new Map<string, number>()

/** How long parts of the start take. */
export const PerformanceMonitor = {
  async startTrace(name: string): Promise<void> {
    started.set(name, performance.now())
  },

  /** Gives the milliseconds since the trace of that name was started. */
  async stopTrace(name: string): Promise<number> {
    const start = started.get(name)
    started.delete(name)
    return start === undefined ? 0 : Math.round(performance.now() - start)
  }
}
