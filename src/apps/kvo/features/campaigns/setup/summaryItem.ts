import type { FormatMessage } from '../../../base/contexts/useLocalize'
import { localeSingularOrMultiple } from '../../../base/formats/localeSingularOrMultiple'
import { SectionType } from '../../../stores/ad-products/campaignTerms'

export interface SummarySection {
  type: SectionType
  title: string
  description: string
}

/** Returns the three sections of the summary. Leaves out the listing's expiry if it is unknown. */
export function summaryItem(
  formatMessage: FormatMessage,
  dailyBudget: number | string,
  duration: string,
  remainingDays?: number
): SummarySection[] {
  const expiry = localeSingularOrMultiple('promote_listing.edit.campaign.time.listing.expires', remainingDays || 1)
  return [
    {
      type: SectionType.ListingPriority,
      title: formatMessage({ id: 'promote_listing.campaign.listing.priority' }),
      description: ([1, 2] as const)
        .map(part => formatMessage({ id: `promote_listing.edit.campaign.listing.priority.appearances.search.${part}` }))
        .join('')
    },
    {
      type: SectionType.DailyBudget,
      title: formatMessage({ id: 'promote_listing.campaign.listing.daily.budget' }),
      description: `${formatMessage(
        { id: 'promote_listing.edit.campaign.daily.budget.value' },
        { value: dailyBudget }
      )} ${formatMessage({ id: 'promote_listing.edit.campaign.daily.budget.value.desc' })}`
    },
    {
      type: SectionType.CampaignDuration,
      title: formatMessage({ id: 'promote_listing.campaign.listing.campaign.duration' }),
      description:
        remainingDays === undefined ? duration : `${duration}\n${formatMessage({ id: expiry }, { remainingDays })}`
    }
  ]
}
