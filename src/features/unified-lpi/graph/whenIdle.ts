/** Runs the task when the app is idle. Returns a function that cancels the task. */
export function whenIdle(task: () => void): () => void {
  // Some browsers and phones lack `requestIdleCallback`.
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(task, 0)
    return () => clearTimeout(timer)
  }
  const handle = requestIdleCallback(task, { timeout: 500 })
  return () => cancelIdleCallback(handle)
}
