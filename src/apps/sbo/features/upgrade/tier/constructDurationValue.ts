import type { FeatureDuration, TierOption } from '../../../base/quotes/Quote'
import { translate } from '../../../base/texts/translate'

export interface DurationEntry
  extends Pick<FeatureDuration, 'quoteId' | 'cost' | 'originalCost' | 'discountPercentage'> {
  productDuration: string | null
  /** Despite its name, this is the regular duration without the promotion. */
  productPromoDuration: string | null
}

const daysOf = (day?: number | null) => (day ? translate('days_template', { day }) : null)

/** Returns the texts for the duration buttons of the featured tier. */
export function constructDurationValue({ featureDuration }: Pick<TierOption, 'featureDuration'>) {
  if (!featureDuration?.[0]) return undefined
  return featureDuration.map(
    ({ productDuration, productPromoDuration, quoteId, cost, originalCost, discountPercentage }): DurationEntry => ({
      productDuration: daysOf(productDuration),
      productPromoDuration: daysOf(productPromoDuration),
      quoteId,
      cost,
      originalCost,
      discountPercentage
    })
  )
}
