import { webProps } from '@vimble/foundation/webProps'
import { memo, type ReactNode, useEffect, useState } from 'react'
import { Animated, Easing, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { useValue } from '../base/hooks/useValue'
import { type GlyphName, IconDorvelle } from './icons/IconDorvelle'
import { Touchable } from './press/Touchable'
import { Text } from './text/Text'
import { useTheme } from './theme'

interface AccordionViewProps {
  id?: string
  title?: string
  /** Icon that is turned upside down while the accordion is open. */
  icon?: GlyphName
  /** Opens or closes the accordion when this value changes. The agent can also do so by pressing the title. */
  isExpanded?: boolean
  onPress?: () => void
  iconStyle?: StyleProp<TextStyle>
  titleContainerStyle?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  bodyContainerStyle?: StyleProp<ViewStyle>
  bodyBackgroundStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

function AccordionViewBase({
  id,
  title = 'Title',
  icon = IconDorvelle.icons.ChevronDown,
  isExpanded = false,
  onPress,
  iconStyle,
  titleContainerStyle,
  titleStyle,
  bodyContainerStyle,
  bodyBackgroundStyle,
  children
}: AccordionViewProps) {
  const { accordionView: styles } = useTheme()
  const [isOpen, setOpen] = useState(isExpanded)
  const [previousIsExpanded, setPreviousIsExpanded] = useState(isExpanded)
  if (previousIsExpanded !== isExpanded) {
    setPreviousIsExpanded(isExpanded)
    setOpen(isExpanded)
  }
  const [height, setHeight] = useState(0)

  const progress = useValue(new Animated.Value(0))
  useEffect(() => {
    const move = Animated.timing(progress, {
      toValue: isOpen ? 1 : 0,
      duration: 300,
      easing: Easing.bezier(0.4, 0, 0.2, 1),
      useNativeDriver: false
    })
    move.start()
    return () => move.stop()
  }, [progress, isOpen])

  const between = <T extends number | string>(from: T, to: T) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] as number[] | string[] })
  return (
    <>
      <Touchable
        id={id}
        aria-expanded={isOpen}
        style={[styles.titleContainer, titleContainerStyle]}
        onPress={() => {
          setOpen(!isOpen)
          onPress?.()
        }}
      >
        <Text style={[styles.title, titleStyle]}>{title}</Text>
        <Animated.View style={{ transform: [{ rotate: between('0rad', `${Math.PI}rad`) }] }}>
          <IconDorvelle name={icon} style={[styles.icon, iconStyle]} />
        </Animated.View>
      </Touchable>
      {/* Hide collapsed content from the keyboard and screen readers. */}
      <Animated.View
        aria-hidden={!isOpen}
        {...webProps({ inert: !isOpen })}
        style={[styles.bodyBackground, { height: between(0, height) }, bodyContainerStyle]}
      >
        <View
          style={[styles.bodyContainer, bodyBackgroundStyle]}
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        >
          {children}
        </View>
      </Animated.View>
    </>
  )
}

/** A title that expands and collapses the content below it. */
export const AccordionView = memo(AccordionViewBase)
