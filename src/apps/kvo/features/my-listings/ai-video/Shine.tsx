import { LinearGradient } from 'expo-linear-gradient'
import { useEffect } from 'react'
import { Animated, Easing, Platform, StyleSheet } from 'react-native'
import { useValue } from '../../../base/hooks/useValue'

const reach = 200
const runs = 6

/** A band of light that goes to and fro a few times. */
export function Shine() {
  const offset = useValue(new Animated.Value(-reach))
  useEffect(() => {
    const run = (_: unknown, index: number) =>
      Animated.timing(offset, {
        toValue: index % 2 === 0 ? reach : -reach,
        duration: 1500,
        easing: Easing.linear,
        useNativeDriver: Platform.OS !== 'web'
      })
    const animation = Animated.sequence([Animated.delay(800), ...Array.from({ length: runs }, run)])
    animation.start()
    return () => animation.stop()
  }, [offset])
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX: offset }] }]}>
      <LinearGradient
        colors={colours}
        locations={[0, 0.05, 1]}
        start={left}
        end={right}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  )
}

const colours = ['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0.2)', 'rgba(255, 255, 255, 0)'] as const
const left = { x: 0, y: 0 }
const right = { x: 1, y: 0 }
