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

/** Tracks whether a dialog, a bottom sheet or another overlay has just closed. Touches are blocked for that moment. */
export const closeGuard = {
  begin() {
    // Block touches until the next frame. A busy phone may deliver earlier presses late, but always before that frame.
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

/** Wraps the handler of a button that closes something immediately, so that a second tap doesn't hit what is below. */
export const withCloseGuard =
  <A extends unknown[]>(action?: ((...args: A) => void) | null) =>
  (...args: A) => {
    closeGuard.begin()
    action?.(...args)
  }

/** Keeps the second tap of a double tap from hitting the screen below a window that closes. */
export function useCloseGuard(isShown = true) {
  useLayoutEffect(() => (isShown ? closeGuard.begin : undefined), [isShown])
}
