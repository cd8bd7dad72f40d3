import { cloneElement, type ReactElement, type Ref, useEffect, useRef } from 'react'
import type { HoldToDragProps, Touch } from './HoldToDragProps'
import { HOLD_MS } from './holdMs'

/** Maximum movement of a press, in pixels. */
const PRESS_TOLERANCE = 10

type Handlers = Pick<HoldToDragProps, 'onHold' | 'onMove' | 'onRelease'>

/**
 * Starts a drag after a long press. Doesn't use the gesture library, because that library is large, and can't prevent
 * context menus and scrolling.
 */
export function HoldToDrag({ isEnabled, holdMs = HOLD_MS, children, ...handlers }: HoldToDragProps) {
  const item = useRef<HTMLElement>(null)
  const latest = useRef<Handlers>(handlers)
  latest.current = handlers
  useEffect(() => {
    if (isEnabled && item.current) return watch(item.current, latest, holdMs)
  }, [isEnabled, holdMs])
  return cloneElement(children(undefined) as ReactElement<{ ref: Ref<HTMLElement> }>, { ref: item })
}

function watch(item: HTMLElement, handlers: { current: Handlers }, holdMs: number) {
  let press: PointerEvent | undefined
  let timer: ReturnType<typeof setTimeout> | undefined
  let isHeld = false
  let wasHeld = false

  const touchOf = ({ clientX, clientY }: PointerEvent): Touch => {
    const { left, top } = item.getBoundingClientRect()
    return { x: clientX - left, y: clientY - top, absoluteX: clientX, absoluteY: clientY }
  }
  const end = () => {
    clearTimeout(timer)
    press = undefined
    if (isHeld) handlers.current.onRelease()
    isHeld = false
  }

  const listeners = {
    pointerdown(event: PointerEvent) {
      if (!event.isPrimary || event.button !== 0) return
      end()
      wasHeld = false
      press = event
      timer = setTimeout(() => {
        isHeld = wasHeld = true
        // Capture the pointer: the element below it may be replaced, and the mouse may leave the window.
        item.setPointerCapture(event.pointerId)
        handlers.current.onHold(touchOf(event))
      }, holdMs)
    },
    pointermove(event: PointerEvent) {
      if (event.pointerId !== press?.pointerId) return
      if (isHeld) handlers.current.onMove(touchOf(event))
      else if (Math.hypot(event.clientX - press.clientX, event.clientY - press.clientY) > PRESS_TOLERANCE) end()
    },
    pointerleave: (event: Event) => event.target === item && !isHeld && end(),
    pointerup: end,
    pointercancel: end,
    // Don't scroll the page during a drag.
    touchmove: (event: Event) => isHeld && event.preventDefault(),
    // A long press would open an image's context menu, and a mouse would drag the image itself.
    contextmenu: (event: Event) => press && event.preventDefault(),
    dragstart: (event: Event) => event.preventDefault(),
    // Releasing the item must not press a button inside it. Don't block clicks by keyboard, which have a `detail` of 0.
    click(event: MouseEvent) {
      if (wasHeld && event.detail > 0) event.stopPropagation()
    }
  }
  const entries = Object.entries(listeners) as [string, EventListener][]
  const options = { capture: true, passive: false }
  for (const [name, listener] of entries) item.addEventListener(name, listener, options)
  item.style.setProperty('-webkit-touch-callout', 'none')
  return () => {
    clearTimeout(timer)
    for (const [name, listener] of entries) item.removeEventListener(name, listener, options)
  }
}
