import { formatNumber } from '@core/numbers/formatNumber'
import { t } from '@core/translations/i18n'

/** Formats a price in the market's currency. */
export const formatPriceValue = (price: number | null | undefined) =>
  `${t('currency_sign')}\u00a0${formatNumber(price ?? 0)}`
