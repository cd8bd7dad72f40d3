export const availability = {
  'listing_availability_status.nla-warn.alert.text': 'Is this still available?',
  'listing_availability_status.nla-warn.alert.sub-text':
    'This listing may no longer be available. Please update its status by {date}.',
  'listing_availability_status.nla-warn-organic.alert.sub-text':
    'Home seekers say that this listing is no longer available. Please update its status by {date}.',
  'listing_availability_status.nla-confirm.alert.text': 'Reported as no longer available',
  'listing_availability_status.nla-confirm.alert.sub-text':
    'As far as we know, this listing is no longer available. Please update its status by {date}.',
  'listing_availability_status.ongoing-offer.alert.text': 'Ongoing offer or transaction',
  'listing_availability_status.ongoing-offer.alert.sub-text':
    'Home seekers see that there’s an offer. Please update the status by {date}.',

  'listing_availability_status.agent-action.sub-title': 'What is your current listing status?',
  'listing_availability_status.agent-action.option.available': 'Available',
  'listing_availability_status.agent-action.option.available.description':
    'Listing stays active. Report data will be removed from your listing',
  'listing_availability_status.none.agent-action.option.available.description': 'Listing stays active',
  'listing_availability_status.ongoing-offer.agent-action.option.available.description':
    'Listing stays active. The offer is no longer shown',
  'listing_availability_status.agent-action.option.ongoing-offer': 'Ongoing Offer/Transaction',
  'listing_availability_status.agent-action.option.ongoing-offer.description':
    'This status will be visible to users. Listing stays active and you will still receive leads',
  'listing_availability_status.agent-action.option.sold': 'Sold',
  'listing_availability_status.agent-action.option.sold.description': 'Listing will be deactivated and marked as sold',
  'listing_availability_status.agent-action.option.rented': 'Rented',
  'listing_availability_status.agent-action.option.rented.description':
    'Listing will be deactivated and marked as rented',
  'listing_availability_status.agent-action.button.update': 'Update',
  'listing_availability_status.updated': 'Status updated: {status}',

  'listing-availability-status.tip.title': 'Update Status',
  'listing-availability-status.tip.description': 'You can now manage each stage of your listing with Update Status',
  'listing-availability-status.tip.action-title': 'Got it!'
} as const
