import { createContext, type RefObject, useContext } from 'react'
import type { View } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'

/** What a carousel tells its pagination parts, which turn its pages. */
export interface CarouselState {
  /** The page shown, from 0. */
  currentIndex: number
  totalCount: number
  /** The first page follows the last one. */
  loop: boolean
  /** The pages turn by themselves. */
  autoplay: boolean
  /** They do not for now. */
  isAutoplayInterrupted: boolean
  goTo: (page: number) => void
  goToNext: () => void
  goToPrev: () => void
  /** The pages, which parts above them blur. */
  pages: RefObject<View | null>
}

/** What the carousel of a package and its parts stand on. */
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
