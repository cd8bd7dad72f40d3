import { useEffect, useSyncExternalStore } from 'react'

/** Kinds of elements at the window's lower edge. What `size` measures depends on the kind. */
export type BottomElement =
  /**
   * Footers, sheets and floating buttons. The size is how far they reach up from the lower edge. Messages appear above
   * them.
   */
  | 'control'
  /** A message that stays until it is pressed. The size is how far it reaches up. Other messages appear above it. */
  | 'notice'
  /** Any message. The size is its height and the gap below it. High sheets leave room for messages. */
  | 'message'

const elements = new Map<object, { kind: BottomElement; size: number }>()
const listeners = new Set<() => void>()

const notify = () => {
  for (const listener of listeners) listener()
}

/**
 * Registry of all elements at the window's lower edge. Screens remove their elements when another screen covers them.
 */
export const bottomElements = {
  /** Registers an element. Returns a function that removes it again. */
  add(kind: BottomElement, size: number) {
    const key = {}
    elements.set(key, { kind, size })
    notify()
    return () => {
      elements.delete(key)
      notify()
    }
  },
  sizeOf(kind: BottomElement) {
    const sizes = [...elements.values()].filter(entry => entry.kind === kind).map(({ size }) => size)
    return kind === 'message' ? sizes.reduce((sum, size) => sum + size, 0) : Math.max(0, ...sizes)
  },
  subscribe(listener: () => void) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  }
}

export const useLowerEdge = (kind: BottomElement) =>
  useSyncExternalStore(bottomElements.subscribe, () => bottomElements.sizeOf(kind))

/** Registers an element while it is mounted and has a size. */
export function useBottomElement(kind: BottomElement, size: number) {
  useEffect(() => (size > 0 ? bottomElements.add(kind, size) : undefined), [kind, size])
}
