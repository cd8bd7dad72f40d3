export const texts = {
  dashboard: 'Dashboard',
  dashboard_agents_performance: 'Your listings’ performance',
  dashboard_annoucement: 'Announcements',
  dashboard_enquiries: 'Enquiries',
  dashboard_impressions: 'Impressions',
  dashboard_listings: 'Listings online',
  dashboard_pageviews: 'Page views',
  dashboard_view_all: 'View all',
  on_boarding_cta_back: 'Back',
  on_boarding_cta_get_started: 'Get started',
  on_boarding_cta_next: 'Next',
  on_boarding_quendle_repricing_slide_1_desc: 'How many credits an ad takes now depends on the listing.',
  on_boarding_quendle_repricing_slide_1_title: 'Prices that fit your listings',
  on_boarding_quendle_repricing_slide_2_desc: 'You see how many credits an ad takes before you confirm it.',
  on_boarding_quendle_repricing_slide_2_title: 'No surprises',
  on_boarding_quendle_repricing_slide_3_desc: 'Your subscription shows how many credits you have, and until when.',
  on_boarding_quendle_repricing_slide_3_title: 'Your credits at a glance',
  remaining_credits: 'Remaining credits',
  remaining_credits_tip:
    'Listings, their tiers and readvertising take these credits. Your subscription shows how long you can use them.',
  remaining_credits_tip_title: 'See what you have left',
  view_subscription: 'View subscription'
} as const
