export const en = {
  'featured_agent.title': 'Slots',
  'featured_agent.search': 'Find a project or a place',
  'featured_agent.nothing_found': 'Nothing found with this name.',
  'featured_agent.load_failed': 'The slots couldn’t be loaded.',
  'featured_agent.expat_slot_description': 'For homes that suit expatriates',
  'featured_agent.luxury_slot_description': 'For homes at the top of the market',
  'featured_agent.landed_slot_description': 'For houses on their own land',
  'featured_agent.completion_year': 'Completion: {year}',
  'featured_agent.extension_available': 'Can be extended',
  'featured_agent.active_agents_singular': '{amount} agent',
  'featured_agent.active_agents_plural': '{amount} agents',
  'featured_agent.active_listings_singular': '{amount} listing',
  'featured_agent.active_listings_plural': '{amount} listings',
  'featured_agent.card.booked': 'Yours',
  'featured_agent.card.full': 'Full',
  'featured_agent.card.opens': 'Opens {date}',
  'featured_agent.no_results_title': 'No slots here',
  'featured_agent.no_search_results_description': 'No slot matches your search.',
  'featured_agent.no_results_description': 'Choose another tab, or look for a project by its name.',
  'featured_agent.card.until': 'Until {date}',
  'featured_agent.prime_credits_balance': 'Prime credits',
  contact_account_manager: 'Contact account manager',

  'featured_agent.onboarding.title_1': 'Be the agent people see first',
  'featured_agent.onboarding.left_cta_1': 'Maybe later',
  'featured_agent.onboarding.right_cta_1': 'Learn more',
  'featured_agent.onboarding.title_2': 'Choose where you shine',
  'featured_agent.onboarding.description_2':
    'Take a slot for a project, a district or a station. Everyone who searches there sees you.',
  'featured_agent.onboarding.title_3': 'Only a few places each',
  'featured_agent.onboarding.description_3': 'Only a few agents share a slot, so that people remember your name.',
  'featured_agent.onboarding.title_4': 'Your listings come first',
  'featured_agent.onboarding.description_4': 'Choose one home for sale and one for rent to appear at the top.',
  'featured_agent.onboarding.title_5': 'Full, or not open yet?',
  'featured_agent.onboarding.description_5':
    'Reserve a slot before it opens. For most of them, we can also tell you when a place opens up.',
  'featured_agent.onboarding.title_6': 'Pay with prime credits',
  'featured_agent.onboarding.description_6':
    'Choose for how long you want a slot. You see the price before you confirm.',
  'featured_agent.onboarding.prime_credits_header_title': 'About prime credits',

  'featured_agent.confirm_authorisation': 'I am authorised',
  'featured_agent.authorisation_cancel': 'Not now',
  'featured_agent.authorisation_compliance_title': 'Are you authorised to market {slotName}?',
  'featured_agent.authorisation_compliance':
    'New launches may only be marketed by agents appointed by the developer. By continuing, you declare that you have this appointment in writing, that what you publish complies with it, and that you will end your booking if the appointment ends.'
} as const
