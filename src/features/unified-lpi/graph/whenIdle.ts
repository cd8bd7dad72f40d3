/** Runs `work` once touches and animations leave time for it. Returns a function that cancels it. */
export function whenIdle(work: () => void): () => void {
  // Some browsers and phones lack `requestIdleCallback`.
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(work, 0)
    return () => clearTimeout(timer)
  }
  const handle = requestIdleCallback(work, { timeout: 500 })
  return () => cancelIdleCallback(handle)
}
