import { t } from '@core/translations/i18n'
import { formatNumber } from '../../fields/formatNumber'
import { useTexts } from '../../texts/useTexts'

/** Returns a function that formats an amount with the market's currency. */
export function useMoney() {
  // Subscribe to the texts, so that prices render again when the agent changes the language.
  useTexts()
  return (amount: number | string) =>
    `${t('currency_sign')}\u00a0${typeof amount === 'number' ? formatNumber(amount) : amount}`
}
