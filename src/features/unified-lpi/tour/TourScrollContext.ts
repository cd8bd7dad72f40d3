import { createContext } from 'react'

/** Scrolls the screen by a distance, without an animation. */
export const TourScrollContext = createContext<(distance: number) => void>(() => undefined)
