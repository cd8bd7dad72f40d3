import { injectViewId } from '@platform/react/injectViewId'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { LinearGradient } from 'expo-linear-gradient'
import type { ReactElement } from 'react'
import { View } from 'react-native'
import { StyleType, useStyles } from '../../../kit/insights/useStyles'

interface LinearGradientBoxIconProps {
  colors: readonly [string, string]
  isZephraPro?: boolean
}

export function LinearGradientBoxIcon({ colors, isZephraPro = false }: LinearGradientBoxIconProps) {
  const styles = useStyles(StyleType.ListingPerformanceInsights)
  return (
    <LinearGradient
      colors={colors}
      style={isZephraPro ? styles.zephraProBoxContainer : styles.linearGradientBoxContainer}
    />
  )
}

interface CircleIconProps {
  color: string
  width?: number
  height?: number
}

export function CircleIcon({ color, width, height }: CircleIconProps) {
  const { spacing } = useVimble()
  const styles = useStyles(StyleType.ListingPerformanceInsights)
  const side = spacing('x2')
  const dot = { width: width ?? side, height: height ?? side, backgroundColor: color }
  return (
    <View style={[styles.circleIconContainer, width !== undefined && { width }, height !== undefined && { height }]}>
      <View style={[styles.circle, dot]} />
    </View>
  )
}

interface LegendAndLabelProps {
  legend: ReactElement
  label: string
}

export function LegendAndLabel({ legend, label }: LegendAndLabelProps) {
  const styles = useStyles(StyleType.ListingPerformanceInsights)
  return (
    <View {...injectViewId(`graph-legend-${label}`)} style={styles.legendLabelContainer}>
      {legend}
      <Text style={styles.legendLabelText}>{label}</Text>
    </View>
  )
}
