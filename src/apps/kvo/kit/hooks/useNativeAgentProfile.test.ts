import type { AppStore } from '../../stores/AppStore'
import { hasNativeAgentProfile } from './useNativeAgentProfile'

const developer = { webUser: { accountRule: { accountSubtype: 'DEVELOPER' } } }

test.each([
  ['without the flag', {}, {}, false],
  ['with the flag', { 'native-profile-v2': true }, {}, true],
  ['for developers', { 'native-profile-v2': true }, developer, false]
])('whether the profile is native: %s', (_, data, profileData, expected) => {
  const store = { features: { data }, profile: { profileData } } as unknown as AppStore
  expect(hasNativeAgentProfile(store)).toBe(expected)
})
