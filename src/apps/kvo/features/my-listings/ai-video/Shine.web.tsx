import { StyleSheet, View, type ViewStyle } from 'react-native'
import { Light } from './Light'

/** Same highlight as in the native app, but with a CSS animation, which keeps moving while the page is busy. */
export const Shine = () => (
  <View style={[StyleSheet.absoluteFill, styles.band]}>
    <Light />
  </View>
)

const styles = StyleSheet.create({
  band: {
    animationKeyframes: [{ '0%': { transform: [{ translateX: -200 }] }, '100%': { transform: [{ translateX: 200 }] } }],
    animationDelay: '0.8s',
    animationDirection: 'alternate',
    animationDuration: '1.5s',
    animationFillMode: 'both',
    animationIterationCount: 6,
    animationTimingFunction: 'linear'
  } as ViewStyle
})
