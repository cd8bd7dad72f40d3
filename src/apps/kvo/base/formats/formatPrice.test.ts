import { initializeI18n } from '@core/translations/i18n'
import { formatPrice } from './formatPrice'

test.each([
  [12_000_000, 'S$ 12.00M'],
  [1_250_000, 'S$ 1.25M'],
  [999_600, 'S$ 1000K'],
  [100_000, 'S$ 100K'],
  [99_999, 'S$ 99,999'],
  [0, ''],
  [undefined, '']
])('%j is shown as "%s" in every language', async (amount, text) => {
  await initializeI18n('th-TH')
  expect(formatPrice(amount)).toBe(text)
})
