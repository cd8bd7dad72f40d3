import { useSyncExternalStore } from 'react'

/** A phone's keyboard covers the foot of the page, which stays as high as it was. */
function coveredHeight() {
  const view = window.visualViewport
  if (!view) return 0
  const visible = view.offsetTop + view.height * view.scale
  return Math.max(0, Math.round(document.documentElement.clientHeight - visible))
}

/** Browsers lay out the whole page to tell it, so it is asked for only when the view has changed. */
let known: number | undefined
const hearers = new Set<() => void>()

function renew() {
  known = coveredHeight()
  for (const hear of hearers) hear()
}

function currentHeight() {
  if (known === undefined) {
    known = coveredHeight()
    window.visualViewport?.addEventListener('resize', renew)
    window.visualViewport?.addEventListener('scroll', renew)
  }
  return known
}

function subscribe(hear: () => void) {
  hearers.add(hear)
  return () => void hearers.delete(hear)
}

export const useKeyboardHeight = () => useSyncExternalStore(subscribe, currentHeight)
