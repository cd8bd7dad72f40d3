import { inMarket } from '@sandbox/testing/inMarket'

const load = () => ({
  ...(require('./build') as typeof import('./build')),
  ...(require('./adProducts') as typeof import('./adProducts')),
  ...(require('./features') as typeof import('./features')),
  ...(require('./localization') as typeof import('./localization')),
  ...(require('./media') as typeof import('./media'))
})

test.each([
  ['sg', 'sg', 'en', ['en'], 20],
  ['my', 'my', 'en', ['en'], 40],
  ['th', 'th', 'th', ['en', 'th'], 50],
  ['sembrio', 'my', 'en', ['en'], 40]
] as const)('a %s build speaks to services as "%s"', (market, country, locale, supported, photos) => {
  const { COUNTRY, LOCALE, LOCALIZATION_CONFIG, PHOTO_UPLOAD_LIMIT } = inMarket(market, load)
  expect([COUNTRY, LOCALE, LOCALIZATION_CONFIG.default, LOCALIZATION_CONFIG.supported, PHOTO_UPLOAD_LIMIT]).toEqual([
    country,
    locale,
    locale,
    supported,
    photos
  ])
})

test('Thailand has no verified leads, and Malaysia reactivates expired listings with a repost', () => {
  expect(inMarket('th', load).DEFAULT_FEATURES).not.toHaveProperty('verified-leads')
  const { my } = inMarket('my', load).AD_PRODUCTS_CONFIG
  expect(my.activate).toEqual({ ...my.repost, type: 'activate' })
})
