/** Runs the task once touches and animations leave time for it. Returns a function that cancels the task. */
export function whenIdle(task: () => void): () => void {
  // Some browsers and phones lack `requestIdleCallback`.
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(task, 0)
    return () => clearTimeout(timer)
  }
  const handle = requestIdleCallback(task, { timeout: 500 })
  return () => cancelIdleCallback(handle)
}
