import type { LEAD_MANAGEMENT_DETAILS_CTA, LEAD_MANAGEMENT_DETAILS_OTHER_CTA } from '../../../base/analytics/leadEvents'
import { LeadDetailsAnalyticMapper } from '../../../base/analytics/mappers/LeadDetailsAnalyticMapper'
import { LAST_INTEREST_SHOWN_TIME_FORMAT } from '../../../base/constants/leads'
import { formatISODateForCurrentLocale } from '../../../base/dates/formats'
import { useAnalytics } from '../../../base/hooks/useAnalytics'
import { useStore } from '../../../stores/StoreProvider'

type LeadDetailsEvent = typeof LEAD_MANAGEMENT_DETAILS_CTA | typeof LEAD_MANAGEMENT_DETAILS_OTHER_CTA

interface PressedCta {
  title: string
  /** True for buttons that don't contact the enquirer. */
  otherCTA?: boolean
}

/** Returns a function that tracks button presses in the lead details. */
export function useLeadDetailsAnalyticsData() {
  const { leadsDetailService: openLead } = useStore()
  const { leadManagementAnalytics } = useAnalytics()
  return {
    sendAnalytics(event: LeadDetailsEvent, cta?: PressedCta) {
      const { leadId, createdOn, consumerEmail, leadInsights } = openLead.data ?? {}
      const history = leadInsights?.interestHistory ?? []
      const [last] = history
      const properties = new LeadDetailsAnalyticMapper().map({
        source: openLead.sourcePage,
        timesEnquired: history.length,
        leadId,
        leadCreatedTime: createdOn,
        ...(cta && (cta.otherCTA ? { otherCtaOnClick: cta.title } : { ctaOnClick: cta.title })),
        lastInterestShown: last ? formatISODateForCurrentLocale(last.contactDate, LAST_INTEREST_SHOWN_TIME_FORMAT) : '',
        via: last?.contactSource,
        leadQuality: leadInsights?.leadQuality?.toLowerCase(),
        email: consumerEmail
      })
      leadManagementAnalytics.sendAnalytics(event, properties, 'event')
    }
  }
}
