import { useSyncExternalStore } from 'react'

/** A phone's keyboard covers the bottom of the page without making the page shorter. */
function coveredHeight() {
  const view = window.visualViewport
  if (!view) return 0
  const visible = view.offsetTop + view.height * view.scale
  return Math.max(0, Math.round(document.documentElement.clientHeight - visible))
}

/** Cached, since measuring makes the browser lay out the whole page. */
let known: number | undefined
const listeners = new Set<() => void>()

function renew() {
  known = coveredHeight()
  for (const listener of listeners) listener()
}

function currentHeight() {
  if (known === undefined) {
    known = coveredHeight()
    window.visualViewport?.addEventListener('resize', renew)
    window.visualViewport?.addEventListener('scroll', renew)
  }
  return known
}

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

export const useKeyboardHeight = () => useSyncExternalStore(subscribe, currentHeight)
