/*
 * Shows one line of a price box, with the title on the left and the price in the currency template
 * on the right.
 */
import { StyleSheet, View } from 'react-native'
import { translate } from '../../../base/texts/translate'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'

interface PricePerUnitProps {
  title: string
  /**
   * Text that goes into the template as it is; nothing is calculated or rounded here.
   */
  price: string
  /**
   * Colours title and price alike. The error style comes last in both style arrays, so its colour
   * replaces the usual one.
   */
  isError?: boolean
}

export const PricePerUnit = ({ title, price, isError = false }: PricePerUnitProps) => (
  <View style={styles.row}>
    <Text style={[styles.title, isError && styles.error]}>{title}</Text>
    <Text numberOfLines={1} style={[styles.price, isError && styles.error]}>
      {translate('currency_price_template', { price })}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  title: { ...Fonts.weight300_14, flexShrink: 1, color: Colors.labelDescription },
  price: { ...Fonts.weight500_14, color: Colors.text },
  error: { color: Colors.error }
})
