import { ChevronDownSmallOutline } from '@vimble/icons/ChevronDownSmallOutline'
import { Button } from '@vimble/packages/kelvaro/Button'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { StyleType, useStyles } from '../../../kit/insights/useStyles'
import { useStore } from '../../../stores/StoreProvider'
import { DatePickerCodes } from '../constants'
import { getDateFromCode } from '../lpiDates'
import { useLpiEvent } from '../useLpiEvent'
import { useDatePickerOptions } from './useDatePickerOptions'

/** Button that shows the selected period, and opens the list of periods. */
export const DatePickerButton = observer(() => {
  const { listingPerformanceInsightsService: service } = useStore()
  const { selectedDateInterval, listingId, lastSelectedDateRange } = service.data
  const { startDate, endDate } = lastSelectedDateRange
  const styles = useStyles(StyleType.ListingPerformanceInsights)
  const sendLpiEvent = useLpiEvent()
  const description = useDatePickerOptions().find(({ code }) => code === selectedDateInterval)?.description ?? ''
  const lastTracked = useRef(selectedDateInterval)

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new period has to be applied and tracked
  useEffect(() => {
    if (!listingId) return
    const start = getDateFromCode(selectedDateInterval, true, startDate, endDate)
    const end = getDateFromCode(selectedDateInterval, false, startDate, endDate)
    service.setDateRange(start, end)
    if (selectedDateInterval === lastTracked.current) return
    lastTracked.current = selectedDateInterval
    const isCustom = selectedDateInterval === DatePickerCodes.Selected
    sendLpiEvent('DatePickerSelection', {
      listing_id: listingId,
      date_picker_selection: isCustom ? 'custom_last_saved' : description.toLowerCase().replaceAll(' ', '_'),
      custom_start_date: start,
      custom_end_date: end
    })
  }, [selectedDateInterval, listingId, startDate, endDate])

  return (
    <Button
      small
      type="secondary"
      testID="lpi-date-button"
      onPress={() => {
        sendLpiEvent('DatePickerClick', { listingId })
        service.setShowDateSelectorModal(true)
      }}
    >
      <Button.Text style={styles.dateSelectorButtonText}>{description}</Button.Text>
      <Button.Icon>
        <ChevronDownSmallOutline width={24} />
      </Button.Icon>
    </Button>
  )
})
