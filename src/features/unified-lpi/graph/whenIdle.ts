/** Runs the work once touches and animations leave time for it. Gives a way to call it off. */
export function whenIdle(work: () => void): () => void {
  // Some browsers and phones lack it.
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(work, 0)
    return () => clearTimeout(timer)
  }
  const handle = requestIdleCallback(work, { timeout: 500 })
  return () => cancelIdleCallback(handle)
}
