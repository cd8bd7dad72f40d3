export const en = {
  'errors.could_not_create_listing': 'It wasn’t saved. What you entered is still here: please try again.',
  'errors.could_not_update_listing': 'Your changes weren’t saved. They’re still here: please try again.',
  'errors.listing_may_be_updated':
    'We can’t confirm yet whether your changes were saved. They’re still here: please save them again in a moment.',
  'errors.listing_may_exist.heading': 'Your listing may have been saved',
  'errors.listing_may_exist': 'What you entered is still here. Try again in two minutes: we’ll check your drafts first.'
} as const
