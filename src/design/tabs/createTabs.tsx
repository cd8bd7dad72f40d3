import { useCallback, useRef } from 'react'
import {
  type LayoutRectangle,
  Pressable,
  type PressableProps,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle
} from 'react-native'
import Animated, {
  type AnimatedStyle,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming
} from 'react-native-reanimated'
import type { Glyph } from '../icon/Glyph'
import { ChevronLeftSmallOutline } from '../icons/ChevronLeftSmallOutline'
import { ChevronRightSmallOutline } from '../icons/ChevronRightSmallOutline'
import { ChoiceGroup } from '../selection/controlKeys'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import { withStaticProperties } from '../tokens/withStaticProperties'
import { createTab } from './createTab'
import type { Selection, TabsBase } from './createTabsBase'
import { INDICATOR_WIDTH, useScrollIndicatorAnimation } from './useScrollIndicatorAnimation'
import { useScrollToCenter } from './useScrollToCenter'

export interface TabsProps extends Omit<ScrollViewProps, 'style'>, Selection {
  /** Style of the row and of the scroll view inside it. */
  style?: StyleProp<ViewStyle>
}

interface ScrollButtonProps extends Pick<PressableProps, 'onPress'> {
  icon: Glyph
  style: StyleProp<AnimatedStyle<ViewStyle>>
}

const background = themedStyle(({ color }: Vimble): ViewStyle => ({ backgroundColor: color('fill/neutral/secondary') }))
const line = themedStyle(
  ({ color }: Vimble): ViewStyle => ({ borderBottomWidth: 1, borderColor: color('border/active/secondary') })
)
const AnimatedPressable = Animated.createAnimatedComponent(Pressable)

export function createTabs(base: TabsBase) {
  const { useVimble, Icon, TabsContext, useTabStrip } = base

  // Scroll button for touch and mouse. Keyboards and screen readers go from tab to tab, which scrolls each tab into
  // view.
  const ScrollButton = ({ onPress, icon, style }: ScrollButtonProps) => (
    <AnimatedPressable aria-hidden accessible={false} tabIndex={-1} onPress={onPress} style={style}>
      <Icon icon={icon} color="icon/active/secondary" />
    </AnimatedPressable>
  )

  function TabsComponent({
    children,
    selectedTabId,
    onChange,
    variant,
    contentContainerStyle,
    style,
    ...rest
  }: TabsProps) {
    const vimble = useVimble()
    const scrollView = useRef<ScrollView>(null)
    const containerWidth = useSharedValue(0)
    const contentWidth = useSharedValue(0)
    const scrollX = useSharedValue(0)
    const scrollToCenter = useScrollToCenter(scrollView, containerWidth)

    const show = useCallback(
      ({ x, width }: LayoutRectangle) => {
        const padding = contentWidth.value > containerWidth.value ? INDICATOR_WIDTH : 0
        scrollToCenter({ x: x + padding, width })
      },
      [scrollToCenter, contentWidth, containerWidth]
    )
    const { state, showSelected } = useTabStrip({ selectedTabId, onChange, variant }, show)

    const handleScrollToStart = () => scrollView.current?.scrollTo({ x: 0, animated: true })
    const handleScrollToEnd = () => scrollView.current?.scrollToEnd({ animated: true })

    const padding = useDerivedValue(() => withTiming(contentWidth.value > containerWidth.value ? INDICATOR_WIDTH : 0))
    // Don't animate `paddingHorizontal`: browsers ignore its changes.
    const paddingStyle = useAnimatedStyle(() => ({ paddingLeft: padding.value, paddingRight: padding.value }))
    const atStart = useScrollIndicatorAnimation('left', contentWidth, containerWidth, scrollX)
    const atEnd = useScrollIndicatorAnimation('right', contentWidth, containerWidth, scrollX)
    const button = [styles.button, background(vimble), line(vimble)]

    return (
      <TabsContext value={state}>
        <View style={[styles.row, style]}>
          <ScrollView
            {...rest}
            ref={scrollView}
            horizontal
            showsHorizontalScrollIndicator={false}
            scrollEventThrottle={16}
            style={[styles.strip, style]}
            contentContainerStyle={[styles.content, background(vimble), contentContainerStyle]}
            onLayout={({ nativeEvent }) => {
              containerWidth.value = nativeEvent.layout.width
              showSelected()
            }}
            onContentSizeChange={width => {
              contentWidth.value = width
              showSelected()
            }}
            onScroll={({ nativeEvent }) => {
              scrollX.value = nativeEvent.contentOffset.x
            }}
          >
            <Animated.View style={[line(vimble), paddingStyle]}>
              <View role="tablist" style={styles.tabs}>
                <ChoiceGroup>{children}</ChoiceGroup>
              </View>
            </Animated.View>
          </ScrollView>
          <ScrollButton
            icon={ChevronLeftSmallOutline}
            style={[button, styles.start, atStart]}
            onPress={handleScrollToStart}
          />
          <ScrollButton
            icon={ChevronRightSmallOutline}
            style={[button, styles.end, atEnd]}
            onPress={handleScrollToEnd}
          />
        </View>
      </TabsContext>
    )
  }

  return withStaticProperties(TabsComponent, { Tab: createTab(base) })
}

const styles = StyleSheet.create({
  row: { position: 'relative', flexDirection: 'row', alignItems: 'center' },
  strip: {
    maxHeight: 72,
    alignSelf: 'flex-start',
    flexDirection: 'row',
    // Leaves room for the buttons when a browser scrolls to a focused tab.
    scrollPaddingInline: INDICATOR_WIDTH
  } as ViewStyle,
  content: { alignItems: 'center', justifyContent: 'center' },
  tabs: { flexDirection: 'row' },
  button: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: INDICATOR_WIDTH,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center'
  },
  start: { left: 0 },
  end: { right: 0 }
})
