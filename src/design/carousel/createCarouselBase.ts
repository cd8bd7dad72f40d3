import { createContext, type RefObject, useContext } from 'react'
import type { View } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'

/** State and actions that a carousel shares with its pagination. */
export interface CarouselState {
  currentIndex: number
  totalCount: number
  /** Whether the first page follows the last one. */
  loop: boolean
  autoplay: boolean
  /** Whether autoplay is paused, by the user or because of reduced motion. */
  isAutoplayInterrupted: boolean
  goTo: (page: number) => void
  goToNext: () => void
  goToPrev: () => void
  /** Ref to the view with the pages, which blur overlays need. */
  pages: RefObject<View | null>
}

/** Creates the context and hooks that a design package's carousel shares with its parts. */
export function createCarouselBase(foundation: Foundation) {
  const CarouselContext = createContext<CarouselState | undefined>(undefined)

  function useCarousel() {
    const carousel = useContext(CarouselContext)
    if (!carousel) throw new Error('useCarousel must be used within a <Carousel> component.')
    return carousel
  }
  return { ...foundation, CarouselContext, useCarousel }
}

export type CarouselBase = ReturnType<typeof createCarouselBase>
