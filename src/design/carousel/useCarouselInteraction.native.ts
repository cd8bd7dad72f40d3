import { useState } from 'react'

/** Returns whether the user touches the carousel, and the handlers that detect it. */
export function useCarouselInteraction() {
  const [isInterrupted, setInterrupted] = useState(false)
  const resume = () => setInterrupted(false)
  const handlers: object = { onTouchStart: () => setInterrupted(true), onTouchEnd: resume, onTouchCancel: resume }
  return { isInterrupted, handlers }
}
