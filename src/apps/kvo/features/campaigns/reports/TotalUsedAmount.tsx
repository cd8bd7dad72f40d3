import { injectViewId } from '@platform/react/injectViewId'
import { Divider, Text } from '@vimble/packages/kelvaro'
import { StyleSheet, View } from 'react-native'
import { formatISODateForCurrentLocale } from '../../../base/dates/formats'
import { Line } from '../../../kit/Line'
import { CreditAmount } from '../CreditAmount'

interface TotalUsedAmountProps {
  costData?: readonly { dateTime: string; cost: number | string }[] | null
  isAdCurrency: boolean
}

/** Table of the credits that the campaign used on each day. */
export function TotalUsedAmount({ costData, isAdCurrency }: TotalUsedAmountProps) {
  if (!costData) return null
  return (
    <View>
      {costData.map(({ dateTime, cost }, index) => (
        <View key={dateTime}>
          {index === 0 ? <Line id="report-line-solid" /> : <Divider />}
          <View style={styles.row}>
            <Text {...injectViewId('date')} typography="body/s" style={styles.date}>
              {formatISODateForCurrentLocale(dateTime, 'DD MMM YYYY')}
            </Text>
            <CreditAmount {...injectViewId('amount-used')} amount={cost} isAdCurrency={isAdCurrency} />
          </View>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 40 },
  date: { flex: 1 }
})
