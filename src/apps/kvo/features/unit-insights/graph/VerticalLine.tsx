import { useVimble } from '@vimble/packages/kelvaro'
import { StyleSheet, View } from 'react-native'
import { Circle, Line, Svg } from 'react-native-svg'
import { ChartType } from '../data/choices'
import { availableColors } from './series'

interface VerticalLineProps {
  x: number
  /** Vertical position of each line at the cursor. */
  yPositions: Record<string, number>
  colors: Partial<Record<string, string>>
  containerHeight: number
  isActive: boolean
  chartType: ChartType
}

/** Marks the month under the finger. */
export function VerticalLine({ x, yPositions, colors, containerHeight, isActive, chartType }: VerticalLineProps) {
  const { color } = useVimble()
  if (!isActive) return null
  return (
    <View style={styles.cursor}>
      <Svg width="100%" height={containerHeight}>
        <Line
          x1={x}
          x2={x}
          y1={0}
          y2={containerHeight}
          stroke={color('border/active/primary')}
          strokeWidth={1}
          strokeDasharray={[4, 3]}
          strokeDashoffset={1}
        />
        {chartType !== ChartType.TransactionCount &&
          Object.entries(yPositions).flatMap(([key, y]) => [
            <Circle key={key} cx={x} cy={y} r={8} fill={colors[key] ?? availableColors[0]} />,
            <Circle key={`${key} inside`} cx={x} cy={y} r={4} fill="white" />
          ])}
      </Svg>
    </View>
  )
}

const styles = StyleSheet.create({ cursor: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } })
