import { Text } from '@vimble/packages/kelvaro'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { HeaderLeft } from '../../../kit/insights/HeaderLeft'
import { StyleType, useStyles } from '../../../kit/insights/useStyles'

export function DatePickerHeader() {
  const styles = useStyles(StyleType.ListingPerformanceInsights)
  const { formatMessage } = useLocalize()
  return (
    <View style={styles.datePickerHeaderContainer}>
      <HeaderLeft />
      <Text role="heading" numberOfLines={1} style={[styles.dateRangeHeaderTitle, styles.fullFlex]}>
        {formatMessage({ id: 'datepicker.header' })}
      </Text>
    </View>
  )
}
