import { Surface } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useStore } from '../../../stores/StoreProvider'
import { DatePicker } from './DatePicker'

/** Calendar in which the agent selects a custom range. */
export const DatePickerScreen = observer(() => {
  const { startDate, endDate } = useStore().listingPerformanceInsightsService.data.dateRange
  const { top, bottom } = useSafeAreaInsets()
  return (
    <Surface backgroundColor="fill/neutral/secondary" style={{ flex: 1, paddingTop: top, paddingBottom: bottom }}>
      <DatePicker startDate={startDate} endDate={endDate} futureScrollRange={0} />
    </Surface>
  )
})
