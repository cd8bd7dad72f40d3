import { BlurTargetView } from 'expo-blur'
import { type ReactNode, useMemo, useRef, useState } from 'react'
import { ScrollView, View, type ViewProps } from 'react-native'
import { inBrowser } from '../foundation/inBrowser'
import type { CarouselBase, CarouselState } from './createCarouselBase'
import { useInterruption } from './useInterruption'
import { usePages } from './usePages'

export interface CarouselProps<Item> extends ViewProps {
  /** One page each. */
  data: readonly Item[]
  renderItem: (page: { item: Item }) => ReactNode
  /** Of a page, in points. */
  width: number
  swipeable?: boolean
  /** The pages turn by themselves while the dots are shown, which are their clock. */
  autoplay?: boolean
  /** The first page follows the last one. */
  loop?: boolean
  initialScrollIndex?: number
  /** Pagination parts, above the pages. */
  children?: ReactNode
}

/** Draws the pages that were in sight, those between them and their neighbours. */
function useDrawnPages(currentIndex: number, totalCount: number, isLoop: boolean) {
  const [{ from, to }, setSeen] = useState({ from: currentIndex, to: currentIndex })
  if (currentIndex < from || currentIndex > to) {
    setSeen({ from: Math.min(from, currentIndex), to: Math.max(to, currentIndex) })
  }
  const last = totalCount - 1
  return (page: number) =>
    (page >= from - 1 && page <= to + 1) || (isLoop && ((page === last && from === 0) || (page === 0 && to === last)))
}

export function createCarouselRoot({ CarouselContext }: CarouselBase) {
  return function Carousel<Item>({
    data,
    renderItem,
    width,
    swipeable = false,
    autoplay: wantsAutoplay = false,
    loop = false,
    initialScrollIndex = 0,
    children,
    ...rest
  }: CarouselProps<Item>) {
    const totalCount = data.length
    const isLoop = loop && totalCount > 1
    const { scrollView, currentIndex, isMotionReduced, onScroll, goTo, goToNext, goToPrev } = usePages({
      totalCount,
      width,
      loop: isLoop,
      initialScrollIndex
    })
    const isDrawn = useDrawnPages(currentIndex, totalCount, isLoop)
    const { isInterrupted, handlers } = useInterruption()
    const pages = useRef<View>(null)

    const autoplay = wantsAutoplay && totalCount > 1
    const isAutoplayInterrupted = isInterrupted || isMotionReduced
    const state = useMemo<CarouselState>(
      () => ({ currentIndex, totalCount, loop, autoplay, isAutoplayInterrupted, goTo, goToNext, goToPrev, pages }),
      [currentIndex, totalCount, loop, autoplay, isAutoplayInterrupted, goTo, goToNext, goToPrev]
    )

    const draw = (page: number, copy?: string) => {
      const isHidden = page !== currentIndex || copy !== undefined
      return (
        <View key={copy ?? page} aria-hidden={isHidden} {...inBrowser({ inert: isHidden })} style={{ width }}>
          {isDrawn(page) && renderItem({ item: data[page] as Item })}
        </View>
      )
    }
    return (
      <CarouselContext value={state}>
        <View {...rest} {...handlers}>
          <BlurTargetView ref={pages}>
            <ScrollView
              ref={scrollView}
              horizontal
              pagingEnabled
              scrollEnabled={swipeable}
              // By the arrow keys, where pages hold nothing that takes the focus.
              {...inBrowser({ tabIndex: swipeable && !wantsAutoplay && totalCount > 1 ? 0 : undefined })}
              showsHorizontalScrollIndicator={false}
              scrollEventThrottle={16}
              onScroll={onScroll}
              style={{ width }}
            >
              {isLoop && draw(totalCount - 1, 'before')}
              {data.map((_, page) => draw(page))}
              {isLoop && draw(0, 'behind')}
            </ScrollView>
          </BlurTargetView>
          {children}
        </View>
      </CarouselContext>
    )
  }
}
