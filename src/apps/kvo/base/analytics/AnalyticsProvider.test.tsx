import { useScreenEventTracker } from '@core/analytics/useScreenEventTracker'
import { analyticsClient } from '@platform/vendors/analytics'
import { renderHook } from '@testing-library/react-native'
import { AnalyticsProvider } from './AnalyticsProvider'

test('sends events of the shared features, and ignores failures', async () => {
  const send = jest.spyOn(analyticsClient(), 'track').mockRejectedValue(new Error('offline'))
  const { result } = renderHook(useScreenEventTracker, { wrapper: AnalyticsProvider })
  result.current('unified_alp', { label: 'open', agentId: 7 })
  await Promise.resolve()
  expect(send.mock.calls).toEqual([['unified_alp', { action: 'open', metaData: { agentId: 7 } }]])
})
