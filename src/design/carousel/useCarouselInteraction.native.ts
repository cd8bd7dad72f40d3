import { useState } from 'react'

/** Returns whether the user touches the carousel, and the handlers that detect it. */
export function useCarouselInteraction() {
  const [isInterrupted, setInterrupted] = useState(false)
  const letGo = () => setInterrupted(false)
  const handlers: object = { onTouchStart: () => setInterrupted(true), onTouchEnd: letGo, onTouchCancel: letGo }
  return { isInterrupted, handlers }
}
