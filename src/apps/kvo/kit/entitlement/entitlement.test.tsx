import '../signedIn'
import { act, render, renderHook } from '@testing-library/react-native'
import { Text } from 'react-native'
import {
  EntitlementProductKey,
  LdmFeatureKey,
  MarketWatchFeatureKey,
  ZephraProFeatureKey
} from '../../base/constants/entitlements'
import store from '../../stores/AppStore'
import { StoreProvider } from '../../stores/StoreProvider'
import { EntitlementGate } from './EntitlementGate'
import { useEntitlement } from './useEntitlement'

const { LeadManagement, MarketWatch, ZephraPro } = EntitlementProductKey

const gate = (
  <StoreProvider>
    <EntitlementGate productKey={ZephraPro} featureKey={ZephraProFeatureKey.Access} fallback={<Text>Locked</Text>}>
      <Text>Open</Text>
    </EntitlementGate>
  </StoreProvider>
)
const renderEntitlement = () => renderHook(() => useEntitlement(), { wrapper: StoreProvider }).result.current

test('entitlements follow the feature flag and the server', () => {
  const { features, entitlementEngine: engine } = store
  const { getByText } = render(gate)
  getByText('Open')
  expect(renderEntitlement().getEnabledEntitlements(LeadManagement)).toEqual(Object.values(LdmFeatureKey))
  expect(renderEntitlement().getNonEnabledEntitlements(LeadManagement)).toEqual([])

  act(() => {
    features.data = { 'dorvelle-app-entitlement': true }
  })
  getByText('Locked')
  expect(renderEntitlement().hasEntitlement(MarketWatch, MarketWatchFeatureKey.Share)).toBe(false)
  expect(renderEntitlement().getEnabledEntitlements(MarketWatch)).toEqual([])
  expect(renderEntitlement().getNonEnabledEntitlements(MarketWatch)).toEqual([
    'massCobroke',
    'share',
    'priceChange',
    'hourlyPushNotifications'
  ])

  act(() => {
    engine.entitlements = { [ZephraPro]: { access: true } }
  })
  getByText('Open')
  expect(renderEntitlement().hasEntitlement(ZephraPro, 'other')).toBe(false)
  expect(renderEntitlement().getNonEnabledEntitlements(MarketWatch)).toEqual([])
})
