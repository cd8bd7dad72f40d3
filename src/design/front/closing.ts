import { useLayoutEffect } from 'react'

/** As long as most layers fade. */
export const fadingTime = 333

let timer: ReturnType<typeof setTimeout> | undefined
const listeners = new Set<() => void>()

function set(next: typeof timer) {
  clearTimeout(timer)
  timer = next
  for (const listener of listeners) listener()
}

/** Whether something has just closed, and still takes the touches of what lies below. */
export const closing = {
  begin() {
    // A busy phone hands over late what was pressed meanwhile: that still comes before the next frame.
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

/** Gives what a press does that closes something at once. */
export const closes =
  <A extends unknown[]>(action?: ((...args: A) => void) | null) =>
  (...args: A) => {
    closing.begin()
    action?.(...args)
  }

/** For whatever closes: the second of two quick presses does not hit what lies below it. */
export function useClosing(isShown = true) {
  useLayoutEffect(() => (isShown ? closing.begin : undefined), [isShown])
}
