import { useEffect, useRef, useState } from 'react'

export interface OverlayController<T> {
  show(content: T): void
  /** Closes the overlay. With `content`, only if that content is still shown. */
  close(content?: object): void
}

/**
 * Returns the content of an overlay, and a stable controller to change it. New content replaces the old one, and hides
 * after `durationOf` ms, if defined.
 */
export function useOverlay<T extends object>(durationOf?: (content: T) => number | undefined) {
  const [content, setContent] = useState<T>()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  const [controller] = useState<OverlayController<T>>(() => {
    let shown: T | undefined
    const replaced = new WeakSet<object>()
    const close = (content?: object) => {
      if (content && replaced.has(content)) return
      clearTimeout(timer.current)
      setContent(undefined)
    }
    const show = (next: T) => {
      clearTimeout(timer.current)
      if (shown) replaced.add(shown)
      replaced.delete(next)
      shown = next
      setContent(next)
      const duration = durationOf?.(next)
      if (duration !== undefined) timer.current = setTimeout(close, duration)
    }
    return { show, close }
  })
  useEffect(() => () => clearTimeout(timer.current), [])
  return [content, controller] as const
}
