import { type AnalyticsClient, analyticsClient } from '@platform/vendors/analytics'
import { createContext } from 'react'
import type { EventSender } from '../analytics/createAnalytics'
import { NOOP } from '../constants/common'
import { useRequiredContext } from './useRequiredContext'

export interface SegmentAnalytics extends EventSender {
  readonly client: AnalyticsClient
  sendNewStructuredEvent(event: string, properties?: object): void
  segmentIdentify(userId?: string, traits?: Record<string, unknown>): void
}

export const segmentAnalyticsContext = createContext<SegmentAnalytics>({
  // A getter, so that the client isn't created before it is needed.
  get client() {
    return analyticsClient()
  },
  sendEvent: NOOP,
  sendNewStructuredEvent: NOOP,
  sendPageView: NOOP,
  segmentIdentify: NOOP
})

export const useSegment = () =>
  useRequiredContext(segmentAnalyticsContext, 'useSegment must be used within a AnalyticsProvider.')
