import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { useNavigation } from '@react-navigation/native'
import { Text } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { formatISODateForCurrentLocale } from '../../../base/dates/formats'
import { StyleType, useStyles } from '../../../kit/insights/useStyles'
import { useStore } from '../../../stores/StoreProvider'
import { DatePickerCodes } from '../constants'
import type { DateRange } from '../records'

interface DatePickerFooterProps {
  dateRange: DateRange
  clearDateRange: () => void
}

/** Footer with the selected date range, and the buttons to clear or apply it. */
export function DatePickerFooter({ dateRange: { startDate, endDate }, clearDateRange }: DatePickerFooterProps) {
  const { listingPerformanceInsightsService: service } = useStore()
  const styles = useStyles(StyleType.ListingPerformanceInsights)
  const { formatMessage, locale } = useLocalize()
  const { goBack } = useNavigation()
  const measureFooter = useFooterLayout()

  const apply = () => {
    service.setDateRange(startDate, endDate)
    service.setLastSelectedDateRange(startDate, endDate)
    service.setSelectedDateInterval(DatePickerCodes.Selected)
    goBack()
  }
  const edge = (name: 'from' | 'to', date?: string) => (
    <View style={styles.datePickerLabelContainer}>
      <Text typography="caption/s" color="text/active/primary">
        {formatMessage({ id: `datepicker.footer.${name}` })}
      </Text>
      <Text typography="body/s" color="text/active/primary" testID={`lpi-date-${name}`}>
        {date ? formatISODateForCurrentLocale(date, 'DD MMM YYYY', locale) : ' '}
      </Text>
    </View>
  )
  return (
    <View onLayout={measureFooter} style={styles.datePickerFooterContainer}>
      <View style={styles.datePickerFromToContainer}>
        {edge('from', startDate)}
        {edge('to', endDate)}
      </View>
      <View style={styles.datePickerFooterButtonContainer}>
        <Button type="secondary" testID="lpi-date-clear" style={styles.datePickerFooterButton} onPress={clearDateRange}>
          <Button.Text>{formatMessage({ id: 'datepicker.clear' })}</Button.Text>
        </Button>
        <Button
          type="primary"
          testID="lpi-date-apply"
          disabled={!startDate || !endDate}
          style={styles.datePickerFooterButton}
          onPress={apply}
        >
          <Button.Text>{formatMessage({ id: 'datepicker.apply' })}</Button.Text>
        </Button>
      </View>
    </View>
  )
}
