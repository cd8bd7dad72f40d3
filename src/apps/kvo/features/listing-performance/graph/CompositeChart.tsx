import { CHART_HEIGHT } from '@vimble/chart/constants'
import type { PlotPoint } from '@vimble/chart/createPlot'
import { Plot } from '@vimble/packages/kelvaro/Chart'
import { observer } from 'mobx-react-lite'
import { useMemo, useState } from 'react'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { formatISODateForCurrentLocale } from '../../../base/dates/formats'
import { useStore } from '../../../stores/StoreProvider'
import { buildPlotContent } from './buildPlotContent'
import { Popover } from './Popover'
import { useSeparateProducts } from './useSeparateProducts'
import { VerticalLine } from './VerticalLine'

/** Chart of the selected metric by day, with ad products and price changes. */
export const CompositeChart = observer(() => {
  const { chartData, data } = useStore().listingPerformanceInsightsService
  const { formatMessage, locale } = useLocalize()
  const hasSeparateProducts = useSeparateProducts()
  const [point, setPoint] = useState<PlotPoint | null>(null)
  const content = useMemo(() => {
    const formatDay = (day: string) => formatISODateForCurrentLocale(day, 'D MMM', locale)
    return buildPlotContent(chartData, { formatDay, hasSeparateProducts })
  }, [chartData, hasSeparateProducts, locale])
  const day = point ? chartData.lineChartData[point.index] : undefined
  const label = formatMessage({ id: `performance.tab.inforow.${data.selectedCard}` })
  return (
    <Plot {...content} aria-label={label} testID="lpi-plot" onPointChange={setPoint}>
      {point && day && (
        <>
          <VerticalLine x={point.x} color={chartData.chartColor} containerHeight={CHART_HEIGHT} />
          <Popover
            x={point.x}
            count={day.y ?? 0}
            date={formatISODateForCurrentLocale(day.x, 'D MMM YYYY', locale)}
            label={label}
          />
        </>
      )}
    </Plot>
  )
})
