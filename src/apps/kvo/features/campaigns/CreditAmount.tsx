import { Text } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { numberWithCommas } from '../../base/formats/numbers'
import { ACoin } from '../../kit/icons/ACoin'
import { PrimeCreditIcon } from '../../kit/icons/PrimeCreditIcon'
import { formatStepValue } from '../../kit/slider/formatStepValue'
import { useAdCreditsFlag } from '../../kit/slider/useAdCreditsFlag'

interface CreditAmountProps extends Omit<ComponentProps<typeof Text>, 'children'> {
  amount: number | string
  /**
   * Whether the amount is in ad credits. By default, true if new campaigns cost ad credits. Set this for running
   * campaigns, which keep their type of credits.
   */
  isAdCurrency?: boolean
  /** Returns the text to show for the formatted amount. */
  textOf?: (amount: string) => string
}

/** Amount of credits with the icon of their type. */
export const CreditAmount = observer(({ amount, isAdCurrency, textOf, ...text }: CreditAmountProps) => {
  const flag = useAdCreditsFlag()
  const isAd = isAdCurrency ?? flag
  const value = numberWithCommas(formatStepValue(Number(amount), isAd))
  return (
    <View style={styles.row}>
      {isAd ? <ACoin width={24} height={24} /> : <PrimeCreditIcon width={18} height={18} />}
      <Text typography="label/s" numberOfLines={1} {...text} style={[styles.text, text.style]}>
        {textOf ? textOf(value) : value}
      </Text>
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, flexShrink: 1 },
  text: { flexShrink: 1 }
})
