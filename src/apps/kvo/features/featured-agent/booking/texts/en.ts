export const en = {
  'featured_agent.booking.confirm_booking_alert_description_singular':
    'The {faTypeLabel} slot for {slotName} starts on <b>{date}</b>.\nIt costs <b>{amount} prime credit</b>.',
  'featured_agent.booking.confirm_booking_alert_description_plural':
    'The {faTypeLabel} slot for {slotName} starts on <b>{date}</b>.\nIt costs <b>{amount} prime credits</b>.',
  'featured_agent.booking.confirm_reservation_alert_title': 'Reserve this slot?',
  'featured_agent.booking.confirm_reservation_alert_description_singular':
    'The {faTypeLabel} slot for {slotName} opens on <b>{date}</b>.\nYour reservation costs <b>{amount} prime credit</b>.',
  'featured_agent.booking.confirm_reservation_alert_description_plural':
    'The {faTypeLabel} slot for {slotName} opens on <b>{date}</b>.\nYour reservation costs <b>{amount} prime credits</b>.',
  'featured_agent.booking.insight_active_agents_singular': 'active agent',
  'featured_agent.booking.insight_active_agents_plural': 'active agents',
  'featured_agent.booking.insight_active_listings_singular': 'active listing',
  'featured_agent.booking.insight_active_listings_plural': 'active listings',
  'featured_agent.booking.insight_total_searched': 'searches',
  'featured_agent.prime_credits_singular': '{amount} prime credit',
  'featured_agent.prime_credits_plural': '{amount} prime credits',

  'featured_agent.booking.first_day': 'First day',
  'featured_agent.booking.last_day': 'Last day',
  'featured_agent.booking.price': 'Price',
  'featured_agent.booking.price_unknown': 'Not known yet',
  'featured_agent.booking.no_durations':
    'Slots can’t be booked with your account at the moment. Your account manager can tell you more.',
  'featured_agent.booking.balance': 'Your prime credits: {amount}',
  'featured_agent.booking.book': 'Book',
  'featured_agent.booking.reserve': 'Reserve',
  'featured_agent.booking.manage': 'Manage your slot',
  'featured_agent.booking.not_enough': 'You need more prime credits for this slot. Here is who can help.',
  'featured_agent.booking.booked_title': 'You’re featured',
  'featured_agent.booking.booked_description': 'Your slot for {slotName} is booked.',
  'featured_agent.booking.reserved_title': 'Reserved for you',
  'featured_agent.booking.reserved_description': 'Your slot for {slotName} begins as soon as it opens.',
  'featured_agent.booking.priority_hint': 'Now choose which of your listings come first there.',
  'featured_agent.booking.choose_listings': 'Choose listings',

  'featured_agent.booking.account_manager_header_title': 'Account manager',
  'featured_agent.booking.contact_account_manager_description': 'Your account manager helps you with prime credits.',
  'featured_agent.booking.no_account_manager_description': 'Our team helps you with prime credits.',
  'featured_agent.booking.whatsapp_title': 'WhatsApp {number}',
  'featured_agent.booking.call_title': 'Call {number}',

  'featured_agent.manage.summary': 'Booked',
  'featured_agent.manage.insights': 'Insights',
  'featured_agent.manage.priority': 'Listings',
  'featured_agent.manage.extension': 'Extend',
  'featured_agent.summary.period': '{days} days from {date}',
  'featured_agent.summary.running': 'Running',
  'featured_agent.summary.upcoming': 'Upcoming',
  'featured_agent.summary.over': 'Ended',
  'featured_agent.summary.credits': 'Prime credits',
  'featured_agent.summary.impressions': 'Impressions',
  'featured_agent.summary.clicks': 'Clicks',

  'featured_agent.listing_priority.title_sale': 'Which home for sale comes first?',
  'featured_agent.listing_priority.title_rent': 'Which home for rent comes first?',
  'featured_agent.listing_priority.success_changed': 'This listing now comes first.',
  'featured_agent.listing_priority.load_failed': 'Your listings couldn’t be loaded.',
  'featured_agent.listing_priority.no_results_title': 'No listings here',
  'featured_agent.listing_priority.no_sale_results_description': 'You have nothing for sale that suits this slot.',
  'featured_agent.listing_priority.no_rent_results_description': 'You have nothing for rent that suits this slot.',

  'featured_agent.extension.confirm_extension': 'Extend this slot?',
  'featured_agent.extension.confirm_extension_dialog_description_1':
    'You’ll keep your {faTypeLabel} slot for <b>{slotName}</b>.',
  'featured_agent.extension.confirm_extension_dialog_description_2_singular':
    'The extension starts on <b>{date}</b>.\nIt costs <b>{amount} prime credit</b>.',
  'featured_agent.extension.confirm_extension_dialog_description_2_plural':
    'The extension starts on <b>{date}</b>.\nIt costs <b>{amount} prime credits</b>.',
  'featured_agent.extension.extend': 'Extend',
  'featured_agent.extension.extended': 'Slot extended',
  'featured_agent.extension.extended_title': 'Already extended',
  'featured_agent.extension.extended_description': 'This slot is yours until {date}.',
  'featured_agent.extension.unavailable_title': 'Not yet',
  'featured_agent.extension.unavailable_description':
    'A slot can be extended once, in the last days of its booking. We can let you know when it’s time.',
  'featured_agent.extension.enable_title': 'Notify me',
  'featured_agent.extension.enable_descriprion': 'We’ll let you know when this slot can be booked or extended.',

  'featured_agent.get_notified.header': 'This slot is full',
  'featured_agent.get_notified.title': 'All places are taken',
  'featured_agent.get_notified.description': 'Other agents are featured here at the moment.',
  'featured_agent.get_notified.notification_description': 'We’ll let you know as soon as a place opens up.'
} as const
