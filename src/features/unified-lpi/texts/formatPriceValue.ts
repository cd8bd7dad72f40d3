import { t } from '@core/translations/i18n'

/** In the currency of the market. */
export const formatPriceValue = (price: number | null | undefined) =>
  `${t('currency_sign')} ${(price ?? 0).toLocaleString()}`
