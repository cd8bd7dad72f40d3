import { type ReactNode, useMemo, useRef } from 'react'
import { Animated, Platform, type ScrollView } from 'react-native'
import { mediaScrollContext } from '../../../base/contexts/useMediaScreenScroll'
import { useValue } from '../../../base/hooks/useValue'
import { useTheme } from '../../../kit/theme'

/** Scroll view of the media step. It scrolls when an item is dragged near its edges. */
export function MediaScrollProvider({ children }: { children: ReactNode }) {
  const { editListingMedia: styles } = useTheme()
  const scrollRef = useRef<ScrollView>(null)
  const scrollValue = useValue(new Animated.Value(0))
  const scroll = useMemo(() => ({ scrollRef, scrollValue }), [scrollValue])
  const onScroll = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: scrollValue } } }], {
        useNativeDriver: Platform.OS !== 'web'
      }),
    [scrollValue]
  )
  return (
    <mediaScrollContext.Provider value={scroll}>
      <Animated.ScrollView ref={scrollRef} scrollEventThrottle={16} style={styles.container} onScroll={onScroll}>
        {children}
      </Animated.ScrollView>
    </mediaScrollContext.Provider>
  )
}
