import type { ModerationResult } from './mediaRequests'

/** Delay before moderation results are requested, in ms. By then, a new photo has usually been checked. */
const PAUSE_MS = 2000

/** Collects photo IDs, and loads their moderation results in one request. If that fails, the results are empty. */
export function createModerationLookup(fetchResults: (mediaIds: number[]) => Promise<ModerationResult[]>) {
  const pending = new Set<number>()
  let timer: ReturnType<typeof setTimeout> | undefined
  let last: Promise<ModerationResult[]> = Promise.resolve([])

  const flush = (): Promise<ModerationResult[]> => {
    clearTimeout(timer)
    if (pending.size > 0) last = fetchResults([...pending]).catch(() => [])
    pending.clear()
    return last
  }
  const add = (mediaId: number): void => {
    pending.add(mediaId)
    clearTimeout(timer)
    timer = setTimeout(flush, PAUSE_MS)
  }
  const reset = (): void => {
    clearTimeout(timer)
    pending.clear()
    last = Promise.resolve([])
  }
  return Object.assign(add, { flush, reset })
}
