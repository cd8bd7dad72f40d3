import { useLayoutEffect } from 'react'

/** How long most layers take to fade out, in ms. */
export const fadingTime = 333

let timer: ReturnType<typeof setTimeout> | undefined
const listeners = new Set<() => void>()

function set(next: typeof timer) {
  clearTimeout(timer)
  timer = next
  for (const listener of listeners) listener()
}

/** Tracks whether something has just closed, so that touches on what lies below are still blocked. */
export const closeGuard = {
  begin() {
    // Wait for the next frame, because a busy phone delivers earlier presses late, but before that frame.
    const end = () => requestAnimationFrame(() => timer === mine && set(undefined))
    const mine = setTimeout(end, fadingTime)
    set(mine)
  },
  isUnderWay: () => timer !== undefined,
  subscribe(listener: () => void) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  }
}

/** Wraps the handler of a button that closes something immediately. */
export const withCloseGuard =
  <A extends unknown[]>(action?: ((...args: A) => void) | null) =>
  (...args: A) => {
    closeGuard.begin()
    action?.(...args)
  }

/** Keeps the second tap of a double tap from hitting what lies below something that closes. */
export function useCloseGuard(isShown = true) {
  useLayoutEffect(() => (isShown ? closeGuard.begin : undefined), [isShown])
}
