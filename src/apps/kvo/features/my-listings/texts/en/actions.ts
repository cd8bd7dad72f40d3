export const actions = {
  'common.edit': 'Edit',
  'common.removed': 'Remove',
  'common.got_it': 'Got it',
  'common.msg.error': 'That didn’t work. Please try again.',
  'ad_product.edit_listing': 'Edit listing',

  'listing.note': 'Note',
  'listing.note_placeholder': 'Only you can see this note.',
  'listings.mark_sold': 'Mark as sold or rented',
  'listings.update_status': 'Update status',
  'listings.select_multiple': 'Select several',
  'listings.share': 'Share',
  'listings.live_preview': 'Live preview',
  'listings.deactivate': 'Deactivate',
  'listings.activate': 'Activate',
  'listings.reactivate': 'Reactivate',
  'listings.resume': 'Resume',

  'listings.activated': '{listingTitle} is live',
  'listings.reactivated': '{listingTitle} is live again',
  'listings.resume_toast_message': 'Your listing is live again until its old expiry date.',

  'listing.card.deactivate.confirm': 'Deactivate this listing?',
  'listing.card.deactivate.cancel': 'Cancel',
  'listings.deactivate_confirmation_title': '{listingTitle} will no longer appear in searches.',
  'promote_listing.deactivate.confirmation.desc':
    '{listingTitle} is being promoted. Its campaign ends when you deactivate it.',
  'listings.deactivate_ends_products': 'This will also end: {products}.',
  'listings.deactivate_ends_campaigns': 'Any running campaign will also end.',
  'listings.deactivate_for_now': 'You can bring it back later.',
  'listings.deactivate_for_credits': 'You can bring it back later, for credits.',
  'listings.deactivate_for_good':
    'You can’t bring it back because its location is no longer valid. If you leave it, it stays up until it expires.',
  'listings.deactivate_copy_stays': 'It stays online on Sembrio.',
  'listings.offline': 'You’re offline. Nothing was changed. Please try again once you’re connected.',
  'listings.outcome_unknown':
    'We couldn’t confirm whether this worked. Please check your listings before you try again.',
  'listings.deactivated': '{listingTitle} has been deactivated',

  'listings.confirm_delete_title': 'Remove this listing?',
  'listings.confirm_delete': '{listingTitle} will be gone for good.',
  'listings.confirm_delete_copy': 'It will also be removed from Sembrio.',
  'listings.deleted': 'Listing removed',
  'listings.error.removed': 'The listing couldn’t be removed. Please try again.',

  'listings.confirm_sold_title': 'Has this listing been sold or rented?',
  'listings.confirm_sold': '{listingTitle} will move to your past listings.',
  'listings.marked_sold': '{listingTitle} has been marked as sold or rented',

  'common.message.invalid_location.title': 'This location is no longer valid',
  'common.message.invalid_location.body': 'This location doesn’t allow any {action}. Please create a new listing.',
  'common.message.invalid_location.note': 'Your listing stays up until it expires.',
  'common.message.invalid_location.activation': 'change or activation',

  'listings.issues_to_fix.unit_photos.title': 'Add photos of the unit',
  'listings.issues_to_fix.unit_photos.body': 'A listing needs photos before it can go live.',
  'listings.issues_to_fix.unit_photos.btn_text': 'Add photos',

  'ad_product.disabled.product.warning.title': 'You already have more',
  'ad_product.disabled.product.warning.description.zephra': 'Zephra Pro includes everything in Zephra.',
  'ad_product.disabled.product.warning.description.boost': 'The listing’s Zephra product includes boosts.',
  'ad_product.disabled.product.warning.description.boost-v2': 'Zephra Pro includes boosts.',
  'ad_product.disabled.product.warning.description.spotlight': 'Zephra includes the spotlight.',
  'ad_product.disabled.product.end_renewal': 'Stop renewing it',
  'ad_product.disabled.product.renewal_ended': 'It won’t renew again.',
  'alert.listing_select.warning.title': 'This listing can’t be reposted',
  'alert.listing_select.warning.caption': 'Choose another listing, or try again later.',
  'listings.repost_not_allowed_title': 'Too early to repost',
  'listings.repost_not_allowed_yet': 'You can repost this listing again later.',
  'listings.repost_not_allowed_description': 'You can repost this listing again on {weekday}, {date}.',
  'listings.paid_repost_not_allowed_title': 'Too early for another paid repost',
  'listings.paid_repost_not_allowed_description': 'You can buy another repost on {weekday}, {date}.',

  'zephra-pro.no_slots.title': 'Zephra Pro is sold out here',
  'zephra-pro.no_slots.description': 'We can tell you when a slot opens up in this project.',
  'zephra-pro.no_slots.stop': 'Don’t notify me'
} as const
