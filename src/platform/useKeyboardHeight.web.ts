import { useSyncExternalStore } from 'react'

/** A phone's keyboard covers the foot of the page, which stays as high as it was. */
function coveredHeight() {
  const view = window.visualViewport
  if (!view) return 0
  const visible = view.offsetTop + view.height * view.scale
  return Math.max(0, Math.round(document.documentElement.clientHeight - visible))
}

function subscribe(notice: () => void) {
  const view = window.visualViewport
  view?.addEventListener('resize', notice)
  view?.addEventListener('scroll', notice)
  return () => {
    view?.removeEventListener('resize', notice)
    view?.removeEventListener('scroll', notice)
  }
}

export const useKeyboardHeight = () => useSyncExternalStore(subscribe, coveredHeight)
