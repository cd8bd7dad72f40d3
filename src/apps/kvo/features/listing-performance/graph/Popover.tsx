import { formatNumber } from '@core/numbers/formatNumber'
import { Surface, Text } from '@vimble/packages/kelvaro'
import { useState } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'
import { placePopover } from './placePopover'

interface PopoverProps {
  /** Horizontal position of the day in the chart. */
  x: number
  count: number
  date: string
  label: string
}

/** Bubble with the chart's value on the selected day. */
export function Popover({ x, count, date, label }: PopoverProps) {
  const { width } = useWindowDimensions()
  const [ownWidth, setOwnWidth] = useState<number>()
  return (
    <Surface
      testID="lpi-popover"
      borderRadius="medium"
      elevation="soft/down/medium"
      style={[styles.bubble, ownWidth === undefined ? { opacity: 0 } : { left: placePopover(x, ownWidth, width) }]}
      onLayout={({ nativeEvent }) => setOwnWidth(nativeEvent.layout.width)}
    >
      <Text typography="label/m" testID="lpi-popover-count">
        {formatNumber(count)}
      </Text>
      <Text typography="caption/xs" numberOfLines={1}>
        {date}
      </Text>
      <Text typography="caption/xs" color="text/active/secondary" numberOfLines={1}>
        {label}
      </Text>
    </Surface>
  )
}

const styles = StyleSheet.create({
  // Lets touches pass through to the chart.
  bubble: { position: 'absolute', top: -10, padding: 8, pointerEvents: 'none' }
})
