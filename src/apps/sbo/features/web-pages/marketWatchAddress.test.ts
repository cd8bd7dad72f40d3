import { marketWatchAddress } from './marketWatchAddress'

test.each([
  ['sembriomy-pro://app/pro/market-watch/alerts/5?x=1', 'https://site/pro/market-watch/alerts/5?x=1&time=7'],
  ['sembriomy-pro://app/pro/market-watch', 'https://site/pro/market-watch?time=7'],
  ['sembriomy-pro://app/pro/v2/lead/5', 'https://site/pro/market-watch'],
  ['', 'https://site/pro/market-watch']
])('the link "%s" leads to %s', (link, address) => {
  expect(marketWatchAddress('https://site/pro/market-watch', link, 7)).toBe(address)
})
