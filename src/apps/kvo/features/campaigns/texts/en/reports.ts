/** Texts of campaign reports. */
export const reports = {
  'promote_listing.performance.overiew': 'Appearances in searches',
  'promote_listing.campaign.id': '(ID: {campaignId})',
  'promote_listing.report.failed': 'We couldn’t load this listing’s campaigns.',
  'promote_listing.report.none': 'No campaign is running for this listing.',
  'promote_listing.report.no_data': 'No appearances yet',
  'promote_listing.report.total': 'Appearances so far',
  'promote_listing.report.average': 'Average per day',
  'promote_listing.report.expected': 'Expected per day',
  'promote_listing.report.campaign': 'Campaign',
  'promote_listing.report.status': 'Status',
  'promote_listing.report.days_singular': '{days} day',
  'promote_listing.report.days_plural': '{days} days',
  'promote_listing.report.costs': 'Credits used',
  'promote_listing.report.waiting':
    'This campaign has run out of credits. Top up soon to keep it going, or it will end early.',
  'promote_listing.past.campaigns': 'Past campaigns',
  'promote_listing.past.campaign.number': 'Past campaigns ({number})',
  'promote_listing.campaign_status_code.draft': 'Draft',
  'promote_listing.campaign_status_code.active': 'Running',
  'promote_listing.campaign_status_code.completed': 'Completed',
  'promote_listing.campaign_status_code.terminated': 'Ended early',
  'promote_listing.campaign_status_code.stopped': 'Stopped',
  'promote_listing.terminated_reason.insufficientBalance': 'It ended early because you had no credits left.',
  'promote_listing.terminated_reason.listingChanged': 'It ended early because the listing was changed.',
  'promote_listing.terminated_reason.listingDeactivated': 'It ended early because the listing was taken down.',
  'promote_listing.terminated_reason.listingExpired': 'It ended early because the listing had expired.'
} as const
