import { useEffect, useState } from 'react'
import { Animated, Easing, View } from 'react-native'
import { type DotsProps, dotStyle, glow, peaks, roundTime, row } from './dotStyles'

/** Three dots that light up one after the other. */
export function Dots({ size, color }: DotsProps) {
  const [time] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const round = Animated.timing(time, {
      toValue: 300,
      duration: roundTime,
      easing: Easing.linear,
      useNativeDriver: true,
      isInteraction: false
    })
    const loop = Animated.loop(round)
    loop.start()
    return () => loop.stop()
  }, [time])
  return (
    <View style={row}>
      {peaks.map(peak => {
        const opacity = time.interpolate({
          inputRange: [0, 100, 200, 300],
          outputRange: glow(peak),
          extrapolate: 'clamp'
        })
        return <Animated.View key={peak} style={[dotStyle(size, color), { opacity }]} />
      })}
    </View>
  )
}
