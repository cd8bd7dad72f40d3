import { act, render, renderHook, screen } from '@testing-library/react-native'
import { makeAutoObservable } from 'mobx'
import { Text } from 'react-native'
import {
  EntitlementProductKey,
  initialEntitlementData,
  LdmFeatureKey,
  MarketWatchFeatureKey,
  ZephraProFeatureKey
} from '../../base/constants/entitlements'
import { addStores } from '../../stores/AppStore'
import { StoreProvider } from '../../stores/StoreProvider'
import type { ExpectedStores, LateStores } from '../../stores/Stores'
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
const ask = () => renderHook(() => useEntitlement(), { wrapper: StoreProvider }).result.current

test('what may be used follows the scheme and the grants of the server', () => {
  const { unmount } = render(gate)
  screen.getByText('Open')
  unmount()

  const engine: { -readonly [K in keyof ExpectedStores['entitlementEngine']]: ExpectedStores['entitlementEngine'][K] } =
    makeAutoObservable({ isDorvelleAppEntitlementEnabled: false, entitlements: initialEntitlementData })
  addStores({ entitlementEngine: { make: () => engine } } as LateStores)
  const { getByText } = render(gate)
  getByText('Open')
  expect(ask().getEnabledEntitlements(LeadManagement)).toEqual(Object.values(LdmFeatureKey))
  expect(ask().getNonEnabledEntitlements(LeadManagement)).toEqual([])

  act(() => {
    engine.isDorvelleAppEntitlementEnabled = true
  })
  getByText('Locked')
  expect(ask().hasEntitlement(MarketWatch, MarketWatchFeatureKey.Share)).toBe(false)
  expect(ask().getEnabledEntitlements(MarketWatch)).toEqual([])
  expect(ask().getNonEnabledEntitlements(MarketWatch)).toEqual([
    'massCobroke',
    'share',
    'priceChange',
    'hourlyPushNotifications'
  ])

  act(() => {
    engine.entitlements = { [ZephraPro]: { access: true } }
  })
  getByText('Open')
  expect(ask().hasEntitlement(ZephraPro, 'other')).toBe(false)
  expect(ask().getNonEnabledEntitlements(MarketWatch)).toEqual([])
})
