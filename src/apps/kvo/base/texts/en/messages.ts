import { netInfo } from './netInfo'

/** Texts of alerts, tooltips, empty states and errors. */
export const messages = {
  ...netInfo,
  'common.new': 'New',
  'notification_alert.learn_more': 'Learn more',
  'tooltip.step': '{step} of {total}',

  'generic.server.error.desc': 'Please try again in a moment.',
  'generic.no.found.title': 'Nothing found',
  'generic.no.found.description': 'Check the spelling, or search for something else.',

  'edit_listing.postal_code_note.title': 'Is the postal code wrong?',
  'edit_listing.postal_code_note.note_description_1':
    'You can’t change the postal code once a listing is posted. To have it corrected, email {email} or call {phone}.',
  'edit_listing.postal_code_note.note_description_2': 'Please have the listing ID and the correct postal code ready.',

  'listings.link_copied': 'Link copied',
  'listings.link_ready': 'The link is ready. Tap again to share it.',
  'agent_rating.share_url.title': 'Reviews from my clients',
  'agent_rating.share_url.error': 'We couldn’t get the link to your reviews. Please try again.',

  'listings.apply_filter': 'Apply filters'
} as const
