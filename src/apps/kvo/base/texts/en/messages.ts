import { netInfo } from './netInfo'

/** Alerts, tips, empty states and failures. */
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
    'A listing keeps its postal code once it is posted. To have it corrected, write to {email} or call {phone}.',
  'edit_listing.postal_code_note.note_description_2': 'Please have the listing’s ID and the right postal code at hand.',

  'listings.link_copied': 'The link is copied.',
  'listings.link_ready': 'The link is ready. Press once more to share it.',
  'agent_rating.share_url.title': 'Reviews by my customers',
  'agent_rating.share_url.error': 'The address of your reviews could not be fetched. Please try again.',

  'listings.apply_filter': 'Apply filters'
} as const
