/** Titles of tabs, and of screens that several features open. */
export const headers = {
  'promote_listing.active.campaign.title': 'Campaign report',
  'promote_listing.promote.your.listing': 'Promote your listing',
  'promote_listing.promoted.listing': 'Promoted listing',
  'agent_rating_review.detail.title': 'Review',
  'auto_repost.header_title_edit': 'Edit auto-repost',
  'auto_repost.header_title_schedule': 'Schedule auto-repost',
  'bulk_action.repost_your_listing': 'Repost your listings',
  'featured_agent.manage_booking.project_insights_header_title': 'Project insights',
  'tab.with_count': '{name}, {count} new'
} as const
