import { dayjs } from '@core/dates/dayjs'
import { injectViewId } from '@platform/react/injectViewId'
import { Image } from '@vimble/packages/kelvaro/Image'
import { View } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { toHumanReadableDate } from '../../base/dates/formats'
import { buyAdCreditLogo } from '../../kit/images/notices'
import { Text } from '../../kit/text/Text'
import { useTheme } from '../../kit/theme'
import type { PackOffer } from './InAppPurchaseStore'

interface CreditSectionProps {
  catalogue: PackOffer | null
  disabled?: boolean
}

/** A pack of ad credits, with its price and validity. */
export function CreditSection({ catalogue, disabled = false }: CreditSectionProps) {
  const { buyAdCredits: styles, buyAdCreditsScreenStyle } = useTheme()
  const { formatMessage, locale } = useLocalize()
  const { adCredit = 0, pricePerAdCredit = 0, subTotal = 0 } = catalogue?.mobileBff ?? {}
  const today = dayjs()
  const day = (date: typeof today) => toHumanReadableDate(date.unix(), locale, 'DD MMM YYYY') ?? undefined
  const period = { startDate: day(today), endDate: day(today.add(1, 'year').subtract(1, 'day')) }
  return (
    <View {...injectViewId('ad-credit-pack')} style={styles.pack}>
      <View style={styles.packTop}>
        <Image source={buyAdCreditLogo} contentFit="contain" style={[styles.logo, disabled && styles.dimmed]} />
        <View style={styles.texts}>
          <Text style={buyAdCreditsScreenStyle.price}>{subTotal}</Text>
          <Text type={Text.types.Caption} style={styles.hint}>
            {formatMessage({ id: 'buy_ad_credits.price_per_credit' }, { pricePerAdCredit })}
          </Text>
        </View>
      </View>
      <Text type={Text.types.BodyBold1}>{formatMessage({ id: 'buy_ad_credits.ad_credit' }, { adCredit })}</Text>
      <Text type={Text.types.Caption} style={styles.hint}>
        {formatMessage({ id: 'buy_ad_credits.credit_valid_period' }, period)}
      </Text>
    </View>
  )
}
