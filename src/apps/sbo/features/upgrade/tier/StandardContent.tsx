import type { TierOption } from '../../../base/quotes/Quote'
import { Divider } from '../../../kit/Divider'
import { Colors } from '../../../kit/styles/Colors'
import { CreditSection } from './CreditSection'
import { PromoText } from './PromoText'

type StandardContentProps = Pick<TierOption, 'disabled' | 'isPromo' | 'promoBase' | 'productDuration' | 'listingCost'>

export function StandardContent({
  disabled,
  isPromo,
  promoBase,
  productDuration,
  listingCost = 0
}: StandardContentProps) {
  const textColor = { color: disabled ? Colors.disabledMode : Colors.text }
  return (
    <>
      {productDuration ? (
        <>
          <Divider />
          <PromoText {...{ isPromo, promoBase, productDuration }} textStyle={textColor} durationStyle={textColor} />
        </>
      ) : null}
      <Divider />
      <CreditSection isStandard cost={listingCost} disabledTextColor={textColor} />
    </>
  )
}
