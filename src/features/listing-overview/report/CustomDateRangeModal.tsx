import { toDay } from '@core/dates/days'
import { formatDate } from '@core/dates/formatDate'
import { useDateRange } from '@core/dates/useDateRange'
import { Text } from '@vimble/packages/listing-overview'
import { Button } from '@vimble/packages/listing-overview/Button'
import { Calendar } from '@vimble/packages/listing-overview/Calendar'
import { ScrollView, StyleSheet, View } from 'react-native'
import { BottomSheet } from '../BottomSheet'
import { type TextKey, useLocalize } from '../texts/useLocalize'

interface CustomDateRangeModalProps {
  isVisible: boolean
  /** First day of the current range, as YYYY-MM-DD. */
  startDate?: string
  endDate?: string
  onClose: () => void
  onApply: (startDate: string, endDate: string) => void
}

/** Lets the agent select the first and the last day of a period, which may be the same. */
export function CustomDateRangeModal({ isVisible, onClose, ...rest }: CustomDateRangeModalProps) {
  const { formatMessage } = useLocalize()
  return (
    <BottomSheet
      isVisible={isVisible}
      title={formatMessage({ id: 'filter.timeframe.custom' })}
      scrollable={false}
      onDismiss={onClose}
    >
      <Range {...rest} onClose={onClose} />
    </BottomSheet>
  )
}

/** The calendar. Starts with the current range each time the bottom sheet opens. */
function Range({ startDate, endDate, onClose, onApply }: Omit<CustomDateRangeModalProps, 'isVisible'>) {
  const { formatMessage } = useLocalize()
  const { start, end, calendar } = useDateRange(startDate, endDate)

  const day = (id: TextKey, date?: Date) => (
    <View style={styles.day}>
      <Text typography="caption/xs" color="text/active/secondary">
        {formatMessage({ id })}
      </Text>
      <Text typography="label/m">{formatDate(date, 'D MMM YYYY') || '–'}</Text>
    </View>
  )

  return (
    <>
      <ScrollView style={styles.calendar}>
        <Calendar {...calendar} testID="performance-calendar" />
      </ScrollView>
      <View style={styles.footer}>
        {day('custom_date.start_date', start)}
        {day('custom_date.end_date', end)}
        <Button
          type="primary"
          disabled={!start || !end}
          testID="performance-apply-dates"
          onPress={() => {
            onApply(toDay(start), toDay(end))
            onClose()
          }}
        >
          <Button.Text>{formatMessage({ id: 'custom_date.apply' })}</Button.Text>
        </Button>
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  // Without this, the calendar would push the button out of view in short windows.
  calendar: { flexGrow: 0 },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  day: { flex: 1 }
})
