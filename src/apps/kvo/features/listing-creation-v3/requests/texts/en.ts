export const en = {
  'errors.could_not_create_listing': 'It was not saved. What you entered is still here: please try again.',
  'errors.could_not_update_listing': 'Your changes were not saved. They are still here: please try again.',
  'errors.listing_may_be_updated': 'We got no answer. Your changes are still here: please save them again.',
  'errors.listing_may_exist.heading': 'Your listing may have been saved',
  'errors.listing_may_exist': 'Look for it among your drafts before you save it again.',
  'errors.listing_may_exist.not_there': 'It’s not there'
}
