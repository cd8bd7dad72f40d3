import { Text } from '@vimble/packages/insights'
import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'

interface MarkIconProps {
  color: string
}

export const CircleIcon = ({ color }: MarkIconProps) => (
  <View style={styles.circleBox}>
    <View style={[styles.circle, { backgroundColor: color }]} />
  </View>
)

export const SolidLineIcon = ({ color }: MarkIconProps) => <View style={[styles.line, { backgroundColor: color }]} />

export const OutlineBoxIcon = ({ color, bgColor }: MarkIconProps & { bgColor: string }) => (
  <View style={[styles.box, { borderColor: color, backgroundColor: bgColor }]} />
)

interface LegendAndLabelProps {
  legend: ReactElement
  label: string
}

export const LegendAndLabel = ({ legend, label }: LegendAndLabelProps) => (
  <View style={styles.row} testID={`graph-legend-${label.replace(/\s+/g, '-').toLowerCase()}`}>
    {legend}
    <Text typography="caption/xs">{label}</Text>
  </View>
)

const styles = StyleSheet.create({
  circleBox: { width: 16, height: 16, alignItems: 'center', justifyContent: 'center' },
  circle: { width: 8, height: 8, borderRadius: 4 },
  line: { width: 16, height: 4, borderRadius: 8 },
  box: { width: 12, height: 12, borderRadius: 4, borderWidth: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 }
})
