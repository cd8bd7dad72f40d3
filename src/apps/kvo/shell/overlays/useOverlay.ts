import { useEffect, useRef, useState } from 'react'

export interface OverlayController<T> {
  show(content: T): void
  /** Does nothing when `content` is given and something else has taken its place. */
  close(content?: object): void
}

/**
 * What an overlay shows, and the operations to change it, which stay the same. New content takes the place
 * of the old one, and goes away after `lifeOf` milliseconds if there are any.
 */
export function useOverlay<T extends object>(lifeOf?: (content: T) => number | undefined) {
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
      const life = lifeOf?.(next)
      if (life !== undefined) timer.current = setTimeout(close, life)
    }
    return { show, close }
  })
  useEffect(() => () => clearTimeout(timer.current), [])
  return [content, controller] as const
}
