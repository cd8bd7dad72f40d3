import { type ReactNode, useRef } from 'react'
import { Animated, Platform, type ScrollView, type ScrollViewProps } from 'react-native'
import { useHeaderSnapping } from './useHeaderSnapping'

interface CollapsibleScrollViewProps extends Omit<ScrollViewProps, 'onScroll'> {
  /** Distance by which the header collapses. Scrolling snaps, so that the header never stays half collapsed. */
  headerHeight: number
  /** Receives the scroll offset, so that the header can be animated with it. */
  animatedScrollY: Animated.Value
  children?: ReactNode
}

/** Scroll view below a collapsible header. */
export function CollapsibleScrollView({ headerHeight, animatedScrollY, ...rest }: CollapsibleScrollViewProps) {
  const view = useRef<ScrollView>(null)
  const { touches, onScroll } = useHeaderSnapping(view, headerHeight)
  return (
    <Animated.ScrollView
      ref={view}
      bounces={false}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      decelerationRate="fast"
      snapToOffsets={[headerHeight]}
      snapToEnd={false}
      {...touches}
      {...rest}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: animatedScrollY } } }], {
        useNativeDriver: Platform.OS !== 'web',
        listener: onScroll
      })}
    />
  )
}
