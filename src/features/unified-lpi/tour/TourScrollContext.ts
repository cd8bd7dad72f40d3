import { createContext } from 'react'

/** Scrolls the screen by a distance, at once. */
export const TourScrollContext = createContext<(distance: number) => void>(() => undefined)
