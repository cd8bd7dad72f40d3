import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'

const colours = ['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0.2)', 'rgba(255, 255, 255, 0)'] as const
const left = { x: 0, y: 0 }
const right = { x: 1, y: 0 }

/** Gradient that looks like a reflection of light on a button. */
export const Light = () => (
  <LinearGradient colors={colours} locations={[0, 0.05, 1]} start={left} end={right} style={StyleSheet.absoluteFill} />
)
