import { validateAccountRuleCode } from './accounts'
import { isInAppPurchaseEnabled } from './creditPackages'

test.each([
  ['GOLD', 'sg', true],
  ['CORE23', 'sg', false],
  ['CORE23', 'my', true],
  ['', 'th', false]
] as const)('an agent with the package "%s" buys credits in the app (%s): %s', (code, country, isEnabled) => {
  expect(isInAppPurchaseEnabled(code, country)).toBe(isEnabled)
})

test('recognises package codes by their values', () => {
  expect(['CORE23', 'Core', undefined].map(validateAccountRuleCode)).toEqual([true, false, false])
})
