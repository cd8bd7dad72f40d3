import { useEffect, useSyncExternalStore } from 'react'

/** What stands at the lower edge of the window, and what its size says. */
export type Occupant =
  /** Footers, sheets, floating buttons: how far they reach up. Nothing covers them. */
  | 'control'
  /** The message that stays until it is pressed: how far it reaches up. Others stand above it. */
  | 'notice'
  /** Every message: how high it is with the gap below it. High sheets leave room for them. */
  | 'message'

const occupants = new Map<object, { occupant: Occupant; size: number }>()
const listeners = new Set<() => void>()

const tell = () => {
  for (const listener of listeners) listener()
}

/** The one register of what is in front at the lower edge. Screens take out what is theirs when another covers them. */
export const lowerEdge = {
  /** Gives the function that takes it out again. */
  add(occupant: Occupant, size: number) {
    const key = {}
    occupants.set(key, { occupant, size })
    tell()
    return () => {
      occupants.delete(key)
      tell()
    }
  },
  sizeOf(occupant: Occupant) {
    const sizes = [...occupants.values()].filter(entry => entry.occupant === occupant).map(({ size }) => size)
    return occupant === 'message' ? sizes.reduce((sum, size) => sum + size, 0) : Math.max(0, ...sizes)
  },
  subscribe(listener: () => void) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  }
}

export const useLowerEdge = (occupant: Occupant) =>
  useSyncExternalStore(lowerEdge.subscribe, () => lowerEdge.sizeOf(occupant))

/** Registers something for as long as it is drawn and has a size. */
export function useAtLowerEdge(occupant: Occupant, size: number) {
  useEffect(() => (size > 0 ? lowerEdge.add(occupant, size) : undefined), [occupant, size])
}
