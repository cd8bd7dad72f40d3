import type { BuildProfile } from '@platform/build/BuildProfile'

/** Loads the module for a market, which is fixed once the module has loaded. */
function rewardsIn(market: BuildProfile) {
  let loaded = {} as typeof import('./rewards')
  jest.isolateModules(() => {
    require('@platform/build/BuildProfile').BuildProfile.current = market
    loaded = require('./rewards')
  })
  return loaded
}
const sg = rewardsIn('sg')
const th = rewardsIn('th')

test('each market has its tiers', () => {
  expect([sg.AVAILABLE_REWARD_TIERS.length, th.AVAILABLE_REWARD_TIERS.length]).toEqual([6, 0])
  expect([sg, th].map(({ getIsHighestTier }) => getIsHighestTier('SOLITAIRE'))).toEqual([true, false])
  expect([sg, th].map(({ getIsRewardsVisible }) => getIsRewardsVisible('ELITE'))).toEqual([true, false])
  expect(th.getIsRewardsVisible('GOLD')).toBe(true)
})

test.each([
  [th, 'en', 'https://summit-club.example/a', 'https://summit-club-en.example/a'],
  [th, 'en', 'https://summit-club-en.example/a', 'https://summit-club-en.example/a'],
  [th, 'en', 'https://other.example/a', 'https://other.example/a'],
  [th, 'th', 'https://summit-club.example/a', 'https://summit-club.example/a'],
  [sg, 'en', 'https://summit-club.example/a', 'https://summit-club.example/a']
])('help in each language: %#', ({ getLocalizedUrl }, locale, address, expected) =>
  expect(getLocalizedUrl(locale, address)).toBe(expected)
)
