import { useSyncExternalStore } from 'react'

/** Returns the height that the keyboard covers. Browsers don't make the page shorter when it opens. */
function coveredHeight() {
  const view = window.visualViewport
  if (!view) return 0
  const visible = view.offsetTop + view.height * view.scale
  return Math.max(0, Math.round(document.documentElement.clientHeight - visible))
}

/** Cached, since measuring makes the browser lay out the whole page. */
let cachedHeight: number | undefined
const listeners = new Set<() => void>()

function update() {
  cachedHeight = coveredHeight()
  for (const listener of listeners) listener()
}

function currentHeight() {
  if (cachedHeight === undefined) {
    cachedHeight = coveredHeight()
    window.visualViewport?.addEventListener('resize', update)
    window.visualViewport?.addEventListener('scroll', update)
  }
  return cachedHeight
}

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

export const useKeyboardHeight = () => useSyncExternalStore(subscribe, currentHeight)
