export const en = {
  'home.title': 'Home',
  'home.create_listing': 'Create a listing',
  'home.my_listings': 'My listings',
  'home.until': 'until {date}',
  'home.subscription_problem': 'Needs your attention',
  'home.messages_new': 'New',
  'home.messages_inbox': 'Inbox',
  'home.messages_archived': 'Archived',

  'announcement.view.more': 'Read more',
  'common.view': 'View',
  'outage.btn.contact.us': 'Contact us',
  'widget.lead.view_all': 'View all',

  'insight.view.more': 'View more',
  'insight.table.type': 'Type',
  'insight.table.demand': 'Demand',
  'insight.table.supply': 'Supply',

  'my_listings_summary.filter.active_listings': 'Active',
  'my_listings_summary.filter.suspended_listings': 'Suspended',
  'my_listings_summary.filter.past_listings': 'Past',
  'my_listings_summary.filter.draft': 'Draft',
  'my_listings_summary.performance': 'See how they perform',
  'performance_report.seeAll': 'See all',

  'notification_center.onboarding_tooltip':
    'Welcome to Notification Centre! Get important updates & recommended actions here',
  'sell_with_me_onboarding_modal.title': 'Win more sellers',
  'sell_with_me_onboarding_modal.description': 'Tell owners on your public profile why they should sell with you.',
  'sell_with_me_onboarding_modal.bullet_1': 'Write a short message to sellers',
  'sell_with_me_onboarding_modal.bullet_2': 'Owners who visit your profile read it first',
  'sell_with_me_onboarding_modal.bullet_3': 'They contact you right from there',
  'sell_with_me_onboarding_modal.cta': 'Go to my profile'
} as const
