export const en = {
  'common.listing_updated': 'Your listing is saved',
  'posting.save_and_leave': 'Save and leave',
  'posting.uploading': 'Your files are still uploading',
  'posting.prices_failed': 'We couldn’t get the price.',
  'posting.try_again': 'Try again',

  'posting.outcome_unknown.heading': 'This may have worked',
  'posting.outcome_unknown': 'It may still be going through: please wait two minutes before you try again.',

  'module.preview.headline': 'What buyers will see',
  'module.preview.page': 'Preview of your listing',
  'module.preview.page_failed': 'The preview couldn’t be loaded. You can still post your listing.',
  'module.preview.actions.post': 'Post listing',
  'module.preview.actions.post.literal': 'Post',
  'module.preview.actions.repost': 'Repost',
  'module.preview.actions.resume': 'Resume',
  'module.preview.actions.reactivate': 'Reactivate',

  'ad_products.success.post': 'Your listing is live',
  'ad_products.success.repost': 'Your listing is back at the top',
  'ad_products.success.resume': 'Your listing is live again',
  'ad_products.success.reactivate': 'Your listing is live again',

  'errors.ad_products.credit_mismatch': 'The price has changed. Please check it and try again.',
  'errors.ad_products.listing_limit_reached': 'You’ve reached your listing limit.',
  'errors.ad_products.listing_recently_reposted': 'It’s too soon to {action} this listing. Please try again later.',
  'errors.ad_products.not_allowed': 'Your account isn’t allowed to {action} this listing.',
  'errors.ad_products.no_mobile': 'Your profile has no mobile number yet. Please ask customer care to add it.',
  'errors.ad_products.action_denied': 'You can’t {action} this listing right now.',
  'errors.ad_products.partial_success': 'The listing wasn’t posted everywhere.',
  'errors.ad_products.listing_limit_reached_when_repost': 'You’ve reached your limit of live listings.',
  'errors.ad_products.active_listing_limit_reached': 'You’ve reached your limit of live listings.',
  'errors.ad_products.credit_needed': 'You don’t have enough credits.',
  'errors.ad_products.missing_required_fields': 'Some details are missing from your listing. Please check each step.',
  'errors.ad_products.repost_failed': 'The listing wasn’t reposted. Please try again.',
  'errors.ad_products.invalid_property': 'The property in this listing isn’t valid. Please check its location.',
  'errors.ad_products.could_not_apply_action': 'We couldn’t {action} this listing. Please try again.',

  'feedbacks.lcv3.alert.message': 'How was posting this listing?',
  'feedbacks.lcv3.alert.good': 'Good',
  'feedbacks.lcv3.alert.bad': 'Not good'
} as const
