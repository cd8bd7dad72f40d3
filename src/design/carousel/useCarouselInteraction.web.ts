import { type FocusEvent, useState } from 'react'

/** Returns whether the mouse or the keyboard focus is on the carousel, and the handlers that detect it. */
export function useCarouselInteraction() {
  const [isHovered, setHovered] = useState(false)
  const [isFocused, setFocused] = useState(false)
  const handlers: object = {
    onPointerEnter: () => setHovered(true),
    onPointerLeave: () => setHovered(false),
    // A touched element stays focused, so only count focus by keyboard.
    onFocus: ({ target }: FocusEvent) => setFocused(target.matches(':focus-visible')),
    onBlur: () => setFocused(false)
  }
  return { isInterrupted: isHovered || isFocused, handlers }
}
