import { StyleSheet, View } from 'react-native'
import type { DateCell } from './createDateCell'
import { type DateLimits, firstSelectableDay, monthOf, placeInSelection } from './days'
import type { Naming } from './formats'

interface MonthGridProps {
  /** Any date in the visible year. */
  month: Date
  selectedDates: Date[]
  limits: DateLimits
  naming: Naming
  /** Called with the first selectable day of the pressed month. */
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
            const day = firstSelectableDay(date, limits)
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
  // Not `flex: 1`, which would make the rows overlap on phones.
  row: { flexGrow: 1, flexDirection: 'row' },
  month: { flex: 1 }
})
