export const en = {
  'errors.could_not_create_listing': 'It was not saved. What you entered is still here: please try again.',
  'errors.could_not_update_listing': 'Your changes were not saved. They are still here: please try again.',
  'errors.listing_may_be_updated':
    'We don’t know yet whether your changes are saved. They are still here: please save them again in a moment.',
  'errors.listing_may_exist.heading': 'Your listing may have been saved',
  'errors.listing_may_exist':
    'It can take two minutes to appear among your drafts. Look for it there before you save it again.',
  'errors.listing_may_exist.not_there': 'It’s not there'
}
