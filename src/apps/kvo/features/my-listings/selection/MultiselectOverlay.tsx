import { webProps } from '@vimble/foundation/webProps'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useValue } from '../../../base/hooks/useValue'
import { useStore } from '../../../stores/StoreProvider'

const hiddenOpacity = 0.01

/** Dims and disables its content while the agent selects listings. */
export const MultiselectOverlay = observer(
  ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => {
    const { isMultiselectMode } = useStore().listings
    const [isAnimating, setAnimating] = useState(false)
    const previous = useRef(false)
    const overlayOpacity = useValue(new Animated.Value(hiddenOpacity))

    useEffect(() => {
      if (previous.current === isMultiselectMode) return
      previous.current = isMultiselectMode
      setAnimating(true)
      const animation = Animated.timing(overlayOpacity, {
        toValue: isMultiselectMode ? 1 : hiddenOpacity,
        duration: 200,
        useNativeDriver: false
      })
      const timer = setTimeout(() => animation.start(() => setAnimating(false)))
      return () => clearTimeout(timer)
    }, [isMultiselectMode, overlayOpacity])

    const backgroundColor = overlayOpacity.interpolate({
      inputRange: [0, 1],
      outputRange: ['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0.75)']
    })
    return (
      // Also hide the content from keyboards and screen readers.
      <View aria-hidden={isMultiselectMode} {...webProps({ inert: isMultiselectMode })} style={style}>
        {children}
        {(isMultiselectMode || isAnimating) && <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor }]} />}
      </View>
    )
  }
)
