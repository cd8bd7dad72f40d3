import { ScrollView, StyleSheet } from 'react-native'
import type { DateCell } from './createDateCell'
import { type DateLimits, isOutsideLimits } from './days'
import type { Naming } from './formats'

interface YearsListProps {
  years: number[]
  shownYear: number
  limits: DateLimits
  naming: Naming
  onChoose: (year: number) => void
}

export const createYearsList =
  (DateCell: DateCell) =>
  ({ years, shownYear, limits, naming, onChoose }: YearsListProps) => (
    <ScrollView style={styles.list} contentContainerStyle={styles.years}>
      {years.map(year => (
        <DateCell
          key={year}
          selected={year === shownYear}
          isCurrent={year === new Date().getFullYear()}
          disabled={isOutsideLimits(new Date(year, 0, 1), new Date(year, 11, 31), limits)}
          style={styles.year}
          onPress={() => onChoose(year)}
        >
          {naming.yearName(new Date(year, 0, 1))}
        </DateCell>
      ))}
    </ScrollView>
  )

const styles = StyleSheet.create({
  list: { height: 336, paddingHorizontal: 16 },
  years: { flexDirection: 'row', flexWrap: 'wrap' },
  year: { width: '50%' }
})
