import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { LISTING_PERFORMANCE_DATE_PICKER } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { BottomModalView } from '../../../kit/bottom-sheet/BottomModalView'
import { RadioButtonGroup } from '../../../kit/choice/RadioButtonGroup'
import { useStore } from '../../../stores/StoreProvider'
import { DatePickerCodes } from '../constants'
import { useDatePickerOptions } from './useDatePickerOptions'

/** List of periods. For a custom range, a calendar opens once the bottom sheet has closed. */
export const DatePickerModal = observer(() => {
  const { listingPerformanceInsightsService: service } = useStore()
  const { formatMessage } = useLocalize()
  const { navigate } = useNavigation<ScreenNavigation>()
  const opensCalendar = useRef(false)
  const options = useDatePickerOptions()
  const close = () => service.setShowDateSelectorModal(false)
  return (
    <BottomModalView
      id="lpi-dates"
      title={formatMessage({ id: 'datePicker.title' })}
      isVisible={service.data.showDateSelectorModal}
      onClosePress={close}
      onDismiss={() => {
        close()
        if (opensCalendar.current) navigate(LISTING_PERFORMANCE_DATE_PICKER)
        opensCalendar.current = false
      }}
    >
      <RadioButtonGroup
        id="lpi-date-option"
        accessibilityLabel={formatMessage({ id: 'datePicker.title' })}
        options={options}
        value={service.data.selectedDateInterval}
        onValueChange={code => {
          if (code === DatePickerCodes.Custom) opensCalendar.current = true
          else service.setSelectedDateInterval(code)
          close()
        }}
      />
    </BottomModalView>
  )
})
