import { Text, useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { localeSingularOrMultiple } from '../../../base/formats/localeSingularOrMultiple'
import { numberWithCommas, strip } from '../../../base/formats/numbers'
import { ACoin } from '../../../kit/icons/ACoin'
import { PrimeCreditIcon } from '../../../kit/icons/PrimeCreditIcon'
import { useAdCreditsFlag } from '../../../kit/slider/useAdCreditsFlag'
import { useStore } from '../../../stores/StoreProvider'

interface MediaCardContentChildProps {
  /** 1 for the preview with the offered product, 2 for the one without it. */
  index: 1 | 2
  credit?: number
  isPromoted: boolean
}

/**
 * Text on a preview. With the offered product, shows its price and the agent's balance. Without the product, says that
 * no credits are charged.
 */
export const MediaCardContentChild = observer(({ index, credit = 0, isPromoted }: MediaCardContentChildProps) => {
  const { balanceCredit } = useStore()
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  const hasAdCredits = useAdCreditsFlag()
  const isPrime = isPromoted && !hasAdCredits
  if (index === 2) {
    return (
      <Text typography="body/xs" color="text/active/secondary">
        {formatMessage({ id: isPrime ? 'no.prime.credits.charged' : 'no.ad.credits.charged' })}
      </Text>
    )
  }
  const balance = (isPrime ? balanceCredit.prime : balanceCredit.ad)?.amount
  const promotion = isPrime ? 'upsell.up.to.prime.credit' : 'upsell.up.to.ad.credit'
  const price = isPrime ? strip(credit).toFixed(2) : String(isPromoted ? strip(credit) : credit)
  const Coin = isPrime ? PrimeCreditIcon : ACoin
  return (
    <View style={[styles.row, { gap: spacing('x1') }]}>
      <Coin width={20} height={20} />
      <View style={[styles.lines, { gap: spacing('x1') }]}>
        <Text typography="body/xs" color="text/active/secondary">
          <Text typography="label/xs">
            {formatMessage(
              { id: localeSingularOrMultiple(isPromoted ? promotion : 'ad_credit', credit) },
              { credit: price, value: credit }
            )}
          </Text>
          {` ${formatMessage({ id: isPromoted ? 'daily' : 'for.seven.days' })}`}
        </Text>
        <Text typography="caption/xs" color="text/active/secondary">
          {formatMessage(
            { id: localeSingularOrMultiple('ad.credits.remaining', balance ?? 0) },
            { credit: balance === undefined ? '–' : numberWithCommas(balance) }
          )}
        </Text>
      </View>
    </View>
  )
})

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, lines: { flex: 1 } })
