import { useScreenEventTracker } from '@core/analytics/useScreenEventTracker'
import { analyticsClient } from '@platform/analytics'
import { renderHook } from '@testing-library/react-native'
import { AnalyticsProvider } from './AnalyticsProvider'

test('events of the shared features are sent, and one that fails disturbs nobody', async () => {
  const send = jest.spyOn(analyticsClient(), 'track').mockRejectedValue(new Error('offline'))
  const { result } = renderHook(useScreenEventTracker, { wrapper: AnalyticsProvider })
  result.current('unified_alp', { label: 'open', agentId: 7 })
  await Promise.resolve()
  expect(send.mock.calls).toEqual([['unified_alp', { action: 'open', metaData: { agentId: 7 } }]])
})
