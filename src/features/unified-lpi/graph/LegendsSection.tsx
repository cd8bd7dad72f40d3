import { toDay } from '@core/dates/days'
import { useAtomValue } from 'jotai'
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { GraphLegends } from '../enums'
import { isAdProductsMappingEnabledAtom } from '../state/hostAtoms'
import { useTexts } from '../texts/useTexts'
import { displayedChartAtom, flagNames } from './chartData'
import { CircleIcon, LegendAndLabel, OutlineBoxIcon, SolidLineIcon } from './LegendIcons'
import { legendOf, type Mark, markColors } from './marks'

function iconOf(mark: Mark) {
  const color = markColors[mark]
  if (mark === GraphLegends.PriceChanged) return <CircleIcon color={color} />
  return mark === GraphLegends.Promoted ? (
    <OutlineBoxIcon color={color} bgColor={`${color}40`} />
  ) : (
    <SolidLineIcon color={color} />
  )
}

const Legend = memo(({ mark }: { mark: Mark }) => (
  <LegendAndLabel legend={iconOf(mark)} label={useTexts()(`unifiedLPI.graph.mark.${mark}`)} />
))

/** Legend for the ad products and price changes that are marked in the graph. */
export function LegendsSection() {
  const {
    chartData: { lineChartData },
    changes
  } = useAtomValue(displayedChartAtom)
  const hasSeparateProducts = useAtomValue(isAdProductsMappingEnabledAtom)

  const marks = new Set<Mark>(
    flagNames.filter(name => lineChartData.some(day => day[name])).map(name => legendOf(name, hasSeparateProducts))
  )
  const days = new Set(lineChartData.map(({ x }) => x))
  if (changes.some(({ date }) => days.has(toDay(date)))) marks.add(GraphLegends.PriceChanged)
  if (marks.size === 0) return null
  return (
    <View style={styles.row}>
      {[...marks].map(mark => (
        <Legend key={mark} mark={mark} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 16, rowGap: 8 }
})
