import { useEffect } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'
import { useValue } from '../../../base/hooks/useValue'
import { Light } from './Light'

const maxOffset = 200
const runs = 6

/** Highlights a button with a reflection of light that moves back and forth a few times. */
export function Shine() {
  const offset = useValue(new Animated.Value(-maxOffset))
  useEffect(() => {
    const run = (_: unknown, index: number) =>
      Animated.timing(offset, {
        toValue: index % 2 === 0 ? maxOffset : -maxOffset,
        duration: 1500,
        easing: Easing.linear,
        useNativeDriver: true
      })
    const animation = Animated.sequence([Animated.delay(800), ...Array.from({ length: runs }, run)])
    animation.start()
    return () => animation.stop()
  }, [offset])
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX: offset }] }]}>
      <Light />
    </Animated.View>
  )
}
