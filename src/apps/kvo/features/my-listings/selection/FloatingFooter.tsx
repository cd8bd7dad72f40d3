import { useMessagesAboveControls } from '@core/navigation/useFooterLayout'
import { injectViewId } from '@platform/react/injectViewId'
import { Fragment, useEffect, useState } from 'react'
import { Animated, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { FLOATING_FOOTER_MOVE_DISTANCE } from '../../../base/constants/listingCard'
import { useCollapsibleHeader } from '../../../base/contexts/useCollapsibleHeader'
import { useValue } from '../../../base/hooks/useValue'
import { animation, DEFAULT_HOME_TABS_ON_SCROLL_TRANSITION } from '../../../base/timing/animation'
import { type GlyphName, IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Touchable } from '../../../kit/press/Touchable'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'

interface FooterButton {
  title: string
  icon: GlyphName
  isDisabled?: boolean
  onPress: () => void
}

interface FloatingFooterProps {
  id: string
  data: readonly FooterButton[]
  isVisible: boolean
}

const margin = 16

/** A bar of buttons that slides up from the bottom of the screen. */
export function FloatingFooter({ id, data, isVisible }: FloatingFooterProps) {
  const { floatingFooter: styles } = useTheme()
  const { headerHeight, labelHeight } = useCollapsibleHeader()
  const { bottom } = useSafeAreaInsets()
  const visibility = useValue(new Animated.Value(0))
  const [isMounted, setMounted] = useState(isVisible)
  if (isVisible && !isMounted) setMounted(true)
  const [height, setHeight] = useState(0)
  useMessagesAboveControls(isVisible && height ? bottom + margin + height : 0)

  useEffect(() => {
    const move = animation(visibility, isVisible ? 1 : 0, DEFAULT_HOME_TABS_ON_SCROLL_TRANSITION)
    move.start(({ finished }) => finished && !isVisible && setMounted(false))
    return () => move.stop()
  }, [isVisible, visibility])
  if (!isMounted) return null

  const distance = headerHeight + labelHeight - bottom + FLOATING_FOOTER_MOVE_DISTANCE
  const translateY = visibility.interpolate({ inputRange: [0, 1], outputRange: [distance, -distance] })
  return (
    <Animated.View
      {...injectViewId(`${id}-floating-footer-container`)}
      role="toolbar"
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[
        styles.container,
        { bottom: bottom + margin - distance, opacity: visibility, transform: [{ translateY }] }
      ]}
    >
      {data.map(({ title, icon, isDisabled = false, onPress }, index) => (
        <Fragment key={title}>
          {index > 0 && <View style={styles.separator} />}
          <Touchable
            id={`${id}-floating-footer-${title}-cta`}
            disabled={!isVisible || isDisabled}
            withThrottle
            style={[
              styles.button,
              index === 0 && styles.first,
              index === data.length - 1 && styles.last,
              isDisabled && styles.disabled
            ]}
            onPress={onPress}
          >
            <IconDorvelle name={icon} style={styles.icon} />
            <Text id={`${id}-floating-footer-${title}-text`} type={Text.types.Button2} style={styles.text}>
              {title}
            </Text>
          </Touchable>
        </Fragment>
      ))}
    </Animated.View>
  )
}
