import { Text } from '@vimble/packages/listing-creation'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { NoData } from '../../../kit/images/illustrations'

export function NoPriceInsights() {
  const { formatMessage } = useLocalize()
  return (
    <View style={styles.view}>
      <View style={styles.picture}>
        <NoData />
      </View>
      <View style={styles.texts}>
        <Text typography="label/m" style={styles.text}>
          {formatMessage({ id: 'price_insights.not_available.title' })}
        </Text>
        <Text typography="body/s" color="text/active/secondary" style={styles.text}>
          {formatMessage({ id: 'price_insights.not_available.description' })}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  view: { alignItems: 'center', gap: 20 },
  picture: { width: '100%', aspectRatio: 41 / 24 },
  texts: { alignItems: 'center', gap: 8 },
  text: { textAlign: 'center' }
})
