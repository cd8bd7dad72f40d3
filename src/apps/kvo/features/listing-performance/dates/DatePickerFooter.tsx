import { useFooterBar } from '@core/navigation/useFooterBar'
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

/** Shows the selected range, and applies it. */
export function DatePickerFooter({ dateRange: { startDate, endDate }, clearDateRange }: DatePickerFooterProps) {
  const { listingPerformanceInsightsService: service } = useStore()
  const look = useStyles(StyleType.ListingPerformanceInsights)
  const { formatMessage, locale } = useLocalize()
  const { goBack } = useNavigation()
  const measureFooter = useFooterBar()

  const apply = () => {
    service.setDateRange(startDate, endDate)
    service.setLastSelectedDateRange(startDate, endDate)
    service.setSelectedDateInterval(DatePickerCodes.Selected)
    goBack()
  }
  const edge = (name: 'from' | 'to', date?: string) => (
    <View style={look.datePickerLabelContainer}>
      <Text typography="caption/s" color="text/active/primary">
        {formatMessage({ id: `datepicker.footer.${name}` })}
      </Text>
      <Text typography="body/s" color="text/active/primary" testID={`lpi-date-${name}`}>
        {date ? formatISODateForCurrentLocale(date, 'DD MMM YYYY', locale) : ' '}
      </Text>
    </View>
  )
  return (
    <View onLayout={measureFooter} style={look.datePickerFooterContainer}>
      <View style={look.datePickerFromToContainer}>
        {edge('from', startDate)}
        {edge('to', endDate)}
      </View>
      <View style={look.datePickerFooterButtonContainer}>
        <Button type="secondary" testID="lpi-date-clear" style={look.datePickerFooterButton} onPress={clearDateRange}>
          <Button.Text>{formatMessage({ id: 'datepicker.clear' })}</Button.Text>
        </Button>
        <Button
          type="primary"
          testID="lpi-date-apply"
          disabled={!startDate || !endDate}
          style={look.datePickerFooterButton}
          onPress={apply}
        >
          <Button.Text>{formatMessage({ id: 'datepicker.apply' })}</Button.Text>
        </Button>
      </View>
    </View>
  )
}
