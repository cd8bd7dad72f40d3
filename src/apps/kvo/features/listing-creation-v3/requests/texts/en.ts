export const en = {
  'errors.could_not_create_listing': 'It was not saved. What you entered is still here: please try again.',
  'errors.could_not_update_listing': 'Your changes were not saved. They are still here: please try again.',
  'errors.listing_may_be_updated':
    'We don’t know yet whether your changes are saved. They are still here: please save them again in a moment.',
  'errors.listing_may_exist.heading': 'Your listing may have been saved',
  'errors.listing_may_exist':
    'What you entered is still here. Try again in two minutes: we look among your drafts first.'
} as const
