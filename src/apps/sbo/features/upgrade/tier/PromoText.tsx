import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import type { Quote } from '../../../base/quotes/Quote'
import { translate } from '../../../base/texts/translate'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'

interface PromoTextProps extends Pick<Quote, 'isPromo' | 'productDuration' | 'promoBase'> {
  textStyle?: StyleProp<TextStyle>
  /** Style of the regular duration, which is shown next to the promotion's duration. */
  durationStyle?: StyleProp<TextStyle>
}

/** Duration of a tier. With a promotion, also shows the regular duration. */
export const PromoText = ({ isPromo, productDuration, promoBase, textStyle, durationStyle }: PromoTextProps) => (
  <View style={styles.row}>
    <Text style={[styles.text, textStyle]}>{translate('days_template', { day: productDuration ?? 0 })}</Text>
    {isPromo && promoBase?.productDuration ? (
      <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.text, styles.regular, durationStyle]}>
        {translate('days_template', { day: promoBase.productDuration })}
      </Text>
    ) : null}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { ...Fonts.weight500_16 },
  regular: { flexShrink: 1, textDecorationLine: 'line-through' }
})
