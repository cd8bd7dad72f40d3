import { BlurTargetView } from 'expo-blur'
import { type ReactNode, useMemo, useRef, useState } from 'react'
import { ScrollView, View, type ViewProps } from 'react-native'
import { webProps } from '../foundation/webProps'
import type { CarouselBase, CarouselState } from './createCarouselBase'
import { useCarouselInteraction } from './useCarouselInteraction'
import { usePages } from './usePages'

export interface CarouselProps<Item> extends ViewProps {
  /** One item per page. */
  data: readonly Item[]
  renderItem: (page: { item: Item }) => ReactNode
  /** Width of a page, in points. */
  width: number
  swipeable?: boolean
  /** Turns the pages automatically. Needs `DotPagination`, which does the timing. */
  autoplay?: boolean
  /** Whether the first page follows the last one. */
  loop?: boolean
  initialScrollIndex?: number
  /** Pagination parts, rendered after the pages. */
  children?: ReactNode
}

/**
 * Returns a function that checks whether to render a page. All pages between the first and the last one seen are
 * rendered, and one more on each side.
 */
function useRenderedPages(currentIndex: number, totalCount: number, isLoop: boolean) {
  const [{ from, to }, setRenderedRange] = useState({ from: currentIndex, to: currentIndex })
  if (currentIndex < from || currentIndex > to) {
    setRenderedRange({ from: Math.min(from, currentIndex), to: Math.max(to, currentIndex) })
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
    autoplay: isAutoplayRequested = false,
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
    const isRendered = useRenderedPages(currentIndex, totalCount, isLoop)
    const { isInterrupted, handlers } = useCarouselInteraction()
    const pages = useRef<View>(null)

    const autoplay = isAutoplayRequested && totalCount > 1
    const isAutoplayInterrupted = isInterrupted || isMotionReduced
    const state = useMemo<CarouselState>(
      () => ({ currentIndex, totalCount, loop, autoplay, isAutoplayInterrupted, goTo, goToNext, goToPrev, pages }),
      [currentIndex, totalCount, loop, autoplay, isAutoplayInterrupted, goTo, goToNext, goToPrev]
    )

    const renderPage = (page: number, copy?: string) => {
      const isHidden = page !== currentIndex || copy !== undefined
      return (
        <View key={copy ?? page} aria-hidden={isHidden} {...webProps({ inert: isHidden })} style={{ width }}>
          {isRendered(page) && renderItem({ item: data[page] as Item })}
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
              // Let arrow keys scroll the pages, which may contain nothing focusable.
              {...webProps({ tabIndex: swipeable && !isAutoplayRequested && totalCount > 1 ? 0 : undefined })}
              showsHorizontalScrollIndicator={false}
              scrollEventThrottle={16}
              onScroll={onScroll}
              style={{ width }}
            >
              {isLoop && renderPage(totalCount - 1, 'before')}
              {data.map((_, page) => renderPage(page))}
              {isLoop && renderPage(0, 'behind')}
            </ScrollView>
          </BlurTargetView>
          {children}
        </View>
      </CarouselContext>
    )
  }
}
