import { referenceData } from '../codes/referenceData'
import { AnalyticsString } from './AnalyticsString'

const { online, draft, offline, expired } = referenceData.statusCodes
const { onlineListing, draftListing, offlineListing, expiredListing } = AnalyticsString.eventLabel

const labels: Partial<Record<number, string>> = {
  [online]: onlineListing,
  [draft]: draftListing,
  [offline]: offlineListing,
  [expired]: expiredListing
}

export const getEventLabel = (statusCode?: number | null): string | undefined => labels[statusCode ?? 0]
