import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { examples } from '../catalogue/Examples'
import { Text } from '../packages/insights'
import { Button } from '../packages/insights/Button'
import * as insights from '../packages/insights/Chart'
import type { PlotSeries } from './buildSeries'
import type { PlotPoint } from './createPlot'

const days = (count: number, busy = 60) =>
  Array.from({ length: count }, (_, day) => ({
    label: new Date(Date.UTC(2026, 0, 1 + day)).toISOString().slice(5, 10),
    views: Math.round(busy + (busy / 2) * Math.sin(day / 3) + ((day * 37) % 11)),
    leads: (day * 7) % 5,
    promoted: day > 8 && day < 16 ? busy * 2 : 0
  }))

export default examples('Chart', { insights }, ({ Chart, useLinearGradient }) => ({
  'Views of a listing': () => {
    const fade = useLinearGradient()
    const [isBusy, setBusy] = useState(false)
    const [point, setPoint] = useState<PlotPoint | null>(null)
    const data = useMemo(() => days(30, isBusy ? 900 : 60), [isBusy])
    const series = useMemo(
      (): PlotSeries[] => [
        { type: 'line', dataKey: 'views', name: 'Views' },
        {
          type: 'bar',
          dataKey: 'promoted',
          barWidth: '100%',
          color: fade('#F2A92660', '#FFFFFF00'),
          options: { barGap: '-100%', barCategoryGap: '0%', itemStyle: { borderRadius: 0 }, z: 1 }
        },
        {
          type: 'line',
          dataKey: 'views',
          options: {
            data: [],
            markLine: {
              symbol: 'none',
              data: [{ xAxis: '01-22', label: { show: false }, lineStyle: { type: 'solid' } }]
            }
          }
        }
      ],
      [fade]
    )
    const day = point && data[point.index]
    return (
      <Chart>
        <Chart.Title>
          <Text typography="label/l">Views</Text>
        </Chart.Title>
        <Chart.Plot accessibilityLabel="Views a day" data={data} series={series} onPointChange={setPoint}>
          <Chart.Tooltip testID="tooltip">
            <Text typography="label/s">{day?.label}</Text>
            <Text typography="body/s">{day?.views} views</Text>
          </Chart.Tooltip>
        </Chart.Plot>
        <Chart.Footer style={styles.footer}>
          <Button onPress={() => setBusy(!isBusy)}>
            <Button.Text>Another listing</Button.Text>
          </Button>
        </Chart.Footer>
      </Chart>
    )
  },
  Bars: (
    <Chart.Plot
      data={days(5)}
      series={[
        { type: 'bar', dataKey: 'views', color: 'purple' },
        { type: 'bar', dataKey: 'leads', color: 'gold' }
      ]}
    />
  ),
  'Two lines over two months': (
    <Chart.Plot
      data={days(60)}
      series={[
        { type: 'line', dataKey: 'views' },
        { type: 'line', dataKey: 'leads' }
      ]}
    />
  ),
  'Without values': <Chart.Plot data={[]} series={[{ type: 'line', dataKey: 'views' }]} />,
  Loading: (
    <View style={styles.loading}>
      <Chart isLoading spinnerColor="purple" />
    </View>
  )
}))

const styles = StyleSheet.create({ footer: { alignItems: 'flex-start' }, loading: { height: 120 } })
