import { Chart } from '@vimble/packages/kelvaro/Chart'
import { type ComponentType, useMemo, useState } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { NoData } from '../NoData'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import { Colors } from '../theme/Colors'
import { type ChartPoint, customFillBarColor, formattingCrossAxisTick, labelTooltip } from './chartData'
import { dependentAxisTickFormate } from './formatters'

interface SymbolStyle {
  color: string
  fontSize: number
}

const Circle = ({ color, fontSize }: SymbolStyle) => {
  const size = Math.round(fontSize * 0.6)
  return <View style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: color }} />
}

const Line = ({ color, fontSize }: SymbolStyle) => (
  <View style={{ width: fontSize, height: 2, backgroundColor: color }} />
)

interface LegendEntry {
  title: string
  symbol: ComponentType<SymbolStyle>
  symbolStyle: SymbolStyle
}

interface ChartBarProps {
  data: readonly ChartPoint[]
  isEmpty?: boolean
  /** Value at which the threshold line is drawn. */
  thresholdValue: number
  legendChart: readonly LegendEntry[]
  notDataText?: string
  /** Formats the label of a day. */
  crossAxisTickFormateValue: (dateTime: number) => string
  barRadius: number
}

function ChartBarBase(props: ChartBarProps) {
  const { data, isEmpty = false, thresholdValue, legendChart, notDataText, crossAxisTickFormateValue } = props
  const { chartBar: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const [pointedIndex, setPointedIndex] = useState<number>()
  const barRadius = Math.max(0, props.barRadius)

  const content = useMemo(() => {
    const ticks = new Set(formattingCrossAxisTick(data))
    const formatter = (label: string) => crossAxisTickFormateValue(Number(label))
    return {
      data: data.map(point => ({ ...point, label: String(point.dateTime) })),
      // Label at most seven days, or fewer on a narrow screen.
      xAxis: {
        axisLabel: {
          formatter,
          fontSize: 11,
          hideOverlap: true,
          interval: (index: number) => ticks.has(data[index]?.dateTime ?? 0)
        }
      },
      yAxis: {
        axisLabel: { formatter: dependentAxisTickFormate },
        // Extend the axis if no bar reaches the threshold line, so that the line stays visible.
        max: ({ max }: { max: number }) => (thresholdValue > max ? Math.ceil(thresholdValue) : null) as number
      },
      series: [
        {
          type: 'bar' as const,
          dataKey: 'value',
          options: {
            itemStyle: {
              color: ({ dataIndex }: { dataIndex: number }) => customFillBarColor(data[dataIndex]!),
              borderRadius: [barRadius, barRadius, 0, 0]
            },
            markLine: {
              symbol: 'none',
              label: { show: false },
              lineStyle: { color: Colors.cinnabar, type: 'solid' as const, width: 2 },
              data: [{ yAxis: thresholdValue }]
            }
          }
        }
      ]
    }
  }, [data, thresholdValue, barRadius, crossAxisTickFormateValue])

  if (isEmpty) return <NoData text={notDataText} />
  const point = pointedIndex === undefined ? undefined : data[pointedIndex]
  const tip = point && labelTooltip(point)
  return (
    <View>
      <Chart.Plot
        {...content}
        accessibilityLabel={formatMessage({ id: 'promotion_chart.label' })}
        onPointChange={next => setPointedIndex(next?.index)}
      >
        {tip ? (
          <Chart.Tooltip width={96}>
            <Text type={Text.types.Caption} style={styles.tooltip}>
              {tip}
            </Text>
          </Chart.Tooltip>
        ) : null}
      </Chart.Plot>
      <View style={styles.legend}>
        {legendChart.map(({ title, symbol: Mark, symbolStyle }) => (
          <View key={title} style={styles.legendEntry}>
            <Mark {...symbolStyle} />
            <Text style={styles.legendTitle}>{title}</Text>
          </View>
        ))}
      </View>
    </View>
  )
}

/** Bar chart by day, with a threshold line. */
export const ChartBar = Object.assign(ChartBarBase, { displayName: 'ChartBar', Circle, Line })
