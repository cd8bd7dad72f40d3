import { useEffect } from 'react'
import { Animated, Platform, type StyleProp, type TextStyle } from 'react-native'
import { useValue } from '../../base/hooks/useValue'

interface FloatingLabelProps {
  isRaised: boolean
  style?: StyleProp<TextStyle>
  children: string
}

/** Label of a text field. It moves up when the field is focused or filled. */
export function FloatingLabel({ isRaised, style, children }: FloatingLabelProps) {
  const height = useValue(new Animated.Value(isRaised ? 1 : 0))
  useEffect(() => {
    const move = Animated.timing(height, {
      toValue: isRaised ? 1 : 0,
      duration: 150,
      useNativeDriver: Platform.OS !== 'web'
    })
    move.start()
    return () => move.stop()
  }, [height, isRaised])

  const between = (outputRange: [number, number]) => height.interpolate({ inputRange: [0, 1], outputRange })
  return (
    <Animated.Text
      allowFontScaling={false}
      numberOfLines={1}
      aria-hidden
      style={[
        style,
        { pointerEvents: 'none', transform: [{ translateY: between([0, -9]) }, { scale: between([1, 0.75]) }] }
      ]}
    >
      {children}
    </Animated.Text>
  )
}
