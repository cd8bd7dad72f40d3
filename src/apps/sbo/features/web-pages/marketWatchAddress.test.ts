import { marketWatchAddress } from './marketWatchAddress'

test.each([
  ['sembriomy-pro://app/pro/market-watch/alerts/5?x=1', 'https://site/pro/market-watch/alerts/5?x=1&time=7'],
  ['sembriomy-pro://app/pro/market-watch', 'https://site/pro/market-watch?time=7'],
  ['sembriomy-pro://app/pro/v2/lead/5', 'https://site/pro/market-watch'],
  ['/pro/market-watch?back=../x', 'https://site/pro/market-watch?back=../x&time=7'],
  ['/pro/market-watch/../../listings/5/delete', 'https://site/pro/market-watch'],
  ['/pro/market-watch/%2E%2e/profile', 'https://site/pro/market-watch'],
  ['/pro/market-watch/.\t./profile', 'https://site/pro/market-watch'],
  ['/pro/market-watch-admin', 'https://site/pro/market-watch'],
  ['', 'https://site/pro/market-watch']
])('the link "%s" leads to %s', (link, address) => {
  expect(marketWatchAddress('https://site/pro/market-watch', link, 7)).toBe(address)
})
