import { Text } from '@vimble/packages/kelvaro'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { HeaderLeft } from '../../../kit/insights/HeaderLeft'
import { StyleType, useStyles } from '../../../kit/insights/useStyles'

export function DatePickerHeader() {
  const look = useStyles(StyleType.ListingPerformanceInsights)
  const { formatMessage } = useLocalize()
  return (
    <View style={look.datePickerHeaderContainer}>
      <HeaderLeft />
      <Text role="heading" numberOfLines={1} style={[look.dateRangeHeaderTitle, look.fullFlex]}>
        {formatMessage({ id: 'datepicker.header' })}
      </Text>
    </View>
  )
}
