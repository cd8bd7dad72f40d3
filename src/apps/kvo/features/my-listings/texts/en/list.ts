export const list = {
  'listings.tab': 'Listings',
  'tab.listings.onboarding_tooltip': 'Your listings have a new home. Have a look around.',
  'listings.no_listings_title': 'No listings under “{status}”',
  'listings.no_listings_description': 'Create one, or look under another status:',
  'listings.no_listings_elsewhere': 'Look under another status:',
  'listing.no_filtered_listings_title': 'No matching listings',
  'listing.no_filtered_listings_description': 'None of your listings match your search and filters.',
  'listing.no_filtered_listings_cta': 'Change filters',
  'listings.more_failed': 'The rest of your listings couldn’t be loaded.',
  'listings.create_new_listing': 'Create a new listing',

  'listing.help_message_repost_title': 'Time to repost?',
  'listing.help_message_repost_description': 'These listings haven’t been reposted for a while.',
  'listing.help_message_boost_title': 'Time for another boost?',
  'listing.help_message_boost_description': 'These are the listings that you boosted last.',
  'listing.help_message_spotlight_title': 'Time for another spotlight?',
  'listing.help_message_spotlight_description': 'These are the listings that had a spotlight last.',

  'listings.reported_singular': '{value} listing is reported as no longer available.',
  'listings.reported_plural': '{value} listings are reported as no longer available.',
  'listings.reported_none': 'No more reported listings.',
  'listings.reported_unread': 'These listings couldn’t be loaded. Please try again.',
  'listings.show': 'Show',
  'listings.show_all': 'Show all',

  'listings.outage_title': 'Service disruption',

  'listings.invalid_locations_title': 'Some locations are no longer valid',
  'listings.invalid_locations': 'Listings there can’t be edited or activated any more.',

  'listings.engagement_title': 'How do your listings perform?',
  'listings.engagement_description': 'See all of them side by side',
  'listings.advertising_title': 'Get seen by more people',
  'listings.advertising_description': 'Ad products move your listings up the search results.',

  'give_feedback.title': 'Tell us how we can make this list better',
  'give_feedback.btn_feedback': 'Give feedback',

  'listings.published_title': 'Your listing is live',
  'listings.published': 'It will appear in searches within minutes.'
} as const
