import type { ModerationResult } from './mediaRequests'

/** Moderation needs a moment to look at a new photo. */
const PAUSE_MS = 2000

/** Gathers photos, and asks for all of them at once. A failure only means that nothing is known. */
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
