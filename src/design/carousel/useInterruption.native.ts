import { useState } from 'react'

/** Whether the user has a hand on the pages, and what the view around them needs to notice it. */
export function useInterruption() {
  const [isInterrupted, setInterrupted] = useState(false)
  const letGo = () => setInterrupted(false)
  const handlers: object = { onTouchStart: () => setInterrupted(true), onTouchEnd: letGo, onTouchCancel: letGo }
  return { isInterrupted, handlers }
}
