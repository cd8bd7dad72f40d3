import type { ModerationResult } from './mediaRequests'

/** Gives moderation time to check a new photo. */
const PAUSE_MS = 2000

/** Collects photo IDs, and loads their moderation results in one request. After a failure, there are no results. */
export function createModerationLookup(ask: (mediaIds: number[]) => Promise<ModerationResult[]>) {
  const pending = new Set<number>()
  let timer: ReturnType<typeof setTimeout> | undefined
  let last: Promise<ModerationResult[]> = Promise.resolve([])

  const flush = (): Promise<ModerationResult[]> => {
    clearTimeout(timer)
    if (pending.size > 0) last = ask([...pending]).catch(() => [])
    pending.clear()
    return last
  }
  const add = (mediaId: number): void => {
    pending.add(mediaId)
    clearTimeout(timer)
    timer = setTimeout(flush, PAUSE_MS)
  }
  const forget = (): void => {
    clearTimeout(timer)
    pending.clear()
    last = Promise.resolve([])
  }
  return Object.assign(add, { flush, forget })
}
