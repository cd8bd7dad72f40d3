/** What campaigns have brought. */
export const reports = {
  'promote_listing.performance.overiew': 'Appearances in searches',
  'promote_listing.campaign.id': '(ID: {campaignId})',
  'promote_listing.report.failed': 'We couldn’t load the campaigns of this listing.',
  'promote_listing.report.none': 'No campaign is running for this listing.',
  'promote_listing.report.no_data': 'There are no appearances yet',
  'promote_listing.report.total': 'Appearances so far',
  'promote_listing.report.average': 'On average in a day',
  'promote_listing.report.expected': 'Expected in a day',
  'promote_listing.report.campaign': 'Campaign',
  'promote_listing.report.status': 'Status',
  'promote_listing.report.days_singular': '{days} day',
  'promote_listing.report.days_plural': '{days} days',
  'promote_listing.report.costs': 'Credits used',
  'promote_listing.report.waiting':
    'This campaign has run out of credits. Get some soon to keep it going, or it ends early.',
  'promote_listing.past.campaigns': 'Past campaigns',
  'promote_listing.past.campaign.number': 'Past campaigns ({number})',
  'promote_listing.campaign_status_code.draft': 'Draft',
  'promote_listing.campaign_status_code.active': 'Running',
  'promote_listing.campaign_status_code.completed': 'Completed',
  'promote_listing.campaign_status_code.terminated': 'Ended early',
  'promote_listing.campaign_status_code.stopped': 'Stopped',
  'promote_listing.terminated_reason.insufficientBalance': 'It ended early, as there were no credits left.',
  'promote_listing.terminated_reason.listingChanged': 'It ended early, as the listing was changed.',
  'promote_listing.terminated_reason.listingDeactivated': 'It ended early, as the listing was taken down.',
  'promote_listing.terminated_reason.listingExpired': 'It ended early, as the listing had expired.'
} as const
