import { StyleSheet, View } from 'react-native'
import type { DateCell } from './createDateCell'
import { type DateLimits, firstOpenDay, monthOf, placeInSelection } from './days'
import type { Naming } from './formats'

interface MonthGridProps {
  /** Any date of the year in view. */
  month: Date
  selectedDates: Date[]
  limits: DateLimits
  naming: Naming
  /** A month is told by its first day that can be chosen. */
  onChoose: (date: Date) => void
}

const rows = [0, 3, 6, 9]

export const createMonthGrid =
  (DateCell: DateCell) =>
  ({ month, selectedDates, limits, naming, onChoose }: MonthGridProps) => (
    <View style={styles.grid}>
      {rows.map(first => (
        <View key={first} style={styles.row}>
          {[0, 1, 2].map(place => {
            const date = new Date(month.getFullYear(), first + place, 1)
            const day = firstOpenDay(date, limits)
            return (
              <DateCell
                key={place}
                {...placeInSelection(date, selectedDates, monthOf)}
                isCurrent={monthOf(date) === monthOf(new Date())}
                disabled={!day}
                style={styles.month}
                onPress={() => day && onChoose(day)}
              >
                {naming.monthName(date)}
              </DateCell>
            )
          })}
        </View>
      ))}
    </View>
  )

const styles = StyleSheet.create({
  grid: { width: '100%', paddingHorizontal: 16, alignSelf: 'center' },
  // As high as its months at least: on phones a `flex` of 1 would lay all rows over each other.
  row: { flexGrow: 1, flexDirection: 'row' },
  month: { flex: 1 }
})
