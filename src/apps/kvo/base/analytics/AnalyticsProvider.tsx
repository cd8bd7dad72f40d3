import { AnalyticsClientContext } from '@core/analytics/AnalyticsClientContext'
import { UserAgent } from '@platform/build/UserAgent'
import { analyticsClient } from '@platform/vendors/analytics'
import type { ReactNode } from 'react'
import { COUNTRY } from '../constants/build'
import { type SegmentAnalytics, segmentAnalyticsContext } from '../contexts/useSegment'

const common = { region: COUNTRY, client: UserAgent }

const segment: SegmentAnalytics = {
  get client() {
    return analyticsClient()
  },
  sendEvent: (category, action, properties, label) =>
    void analyticsClient().track(action, { ...common, ...properties, category, label }),
  sendNewStructuredEvent: (event, properties) => void analyticsClient().track(event, { ...common, ...properties }),
  sendPageView: screen => void analyticsClient().screen(screen, common),
  segmentIdentify: (userId, traits) => void analyticsClient().identify(userId, traits)
}

/** Provides analytics to all screens inside, including those of the features shared with Sembrio. */
export const AnalyticsProvider = ({ children }: { children?: ReactNode }) => (
  <AnalyticsClientContext.Provider value={analyticsClient()}>
    <segmentAnalyticsContext.Provider value={segment}>{children}</segmentAnalyticsContext.Provider>
  </AnalyticsClientContext.Provider>
)
