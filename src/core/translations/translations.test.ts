import { toRFC3339, transformCompactNumber } from './format'
import { initializeI18n, registerNamespace, t } from './i18n'

const texts = (greeting: string) => ({
  'en-SG': { greeting },
  'en-MY': {},
  'en-TH': { greeting },
  'th-TH': { greeting: 'สวัสดี {{name}}' }
})

test('texts follow the language, fall back to en-SG, and keep their first registration', async () => {
  expect(t('ok')).toBe('')
  await registerNamespace('Early', texts('too early'))

  await initializeI18n('en-MY')
  await registerNamespace('Feature', texts('Hello {{name}}'))
  await registerNamespace('Feature', texts('Second'))
  expect(t('currency_sign')).toBe('RM')
  expect(t('greeting', { ns: 'Feature', name: '<Mei>' })).toBe('Hello <Mei>')

  await initializeI18n('th-TH')
  await registerNamespace('Feature', texts('Hello'))
  expect(t('greeting', { ns: 'Feature', name: 'ณัฐ' })).toBe('สวัสดี ณัฐ')
})

test.each([
  [-5000, '-5000'],
  [999, '999'],
  [1000, '1K'],
  [1049, '1K'],
  [1050, '1.1K'],
  [1150, '1.2K'],
  [999_999, '1000K'],
  [12_345_678, '12.3M'],
  [2_500_000_000, '2.5B'],
  [3e12, '3T']
])('%d is written %s', (value, text) => expect(transformCompactNumber(value)).toBe(text))

test.each([
  [-480, '+08:00'],
  [0, '+00:00'],
  [210, '-03:30']
])('an offset of %d minutes ends the time in %s', (offset, end) => {
  const date = new Date(2024, 0, 5, 9, 3, 7)
  jest.spyOn(date, 'getTimezoneOffset').mockReturnValue(offset)
  expect(toRFC3339(date)).toBe(`2024-01-05T09:03:07${end}`)
})
