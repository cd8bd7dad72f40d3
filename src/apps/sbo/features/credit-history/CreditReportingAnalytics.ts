import { Analytics } from '../../base/analytics/Analytics'
import { AnalyticsString } from '../../base/analytics/AnalyticsString'
import { translate } from '../../base/texts/translate'
import type { ActivityEntry } from './FiltersState'

const { event, eventCategory, eventAction, eventLabel, eventSource } = AnalyticsString

const log = (label: keyof typeof eventLabel, creditReporting: Record<string, unknown>) =>
  Analytics.logEvent(event.creditReportingFilter, {
    eventCategory: eventCategory.searchCreditReporting,
    eventAction: eventAction.creditReportingFilter,
    eventLabel: eventLabel[label],
    eventSource: eventSource.creditReporting,
    creditReporting
  })

const named = (code: number, name = '') => (code === 0 ? translate('all') : `${code}:${name}`)

const listingPart = (listingId?: string) => ({ credit_reporting_search_listingid: listingId })
const activityPart = (entries: readonly ActivityEntry[], codes: readonly number[]) => ({
  credit_reporting_activities: [...codes]
    .sort((one, other) => one - other)
    .map(code => named(code, entries.find(({ id }) => id === code)?.title))
    .join(',')
})
const creditTypePart = (types: readonly string[], position: number) => ({
  credit_reporting_credit_type: named(position, types[position])
})

/** Logs how agents filter their credit history. */
export const CreditReportingAnalytics = {
  trackListingId: (listingId: string) => log('creditReportingListingId', listingPart(listingId)),
  trackActivity: (entry: ActivityEntry) => log('creditReportingActivities', activityPart([entry], [entry.id])),
  trackCreditType: (types: readonly string[], position: number) =>
    log('creditReportingCreditType', creditTypePart(types, position)),
  trackFilterAction: (
    listingId: string | undefined,
    entries: readonly ActivityEntry[],
    codes: readonly number[],
    types: readonly string[],
    position: number
  ) =>
    log('creditReportingFilter', {
      ...listingPart(listingId),
      ...activityPart(entries, codes),
      ...creditTypePart(types, position)
    })
}
