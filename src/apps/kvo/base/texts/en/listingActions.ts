/** Texts for actions on listings that cost credits: confirmations and results. */
export const listingActions = {
  'common.confirm': 'Confirm',
  'edit_listings.cancel_dialog_title': 'Stop without saving?',
  'edit_listings.cancel_dialog_description': 'Your latest changes will be lost.',
  'common.no.thanks': 'No, thanks',
  'common.yes.cancel.it': 'Yes, stop',
  'outage.btn.dismiss': 'Dismiss',
  'generic.error.msg': 'That didn’t work. Please try again.',

  'listings.multiselect_maximum_limit_title': 'That’s the limit',
  'listings.multiselect_maximum_limit_description': 'You can select up to {amount} listings at a time.',
  'listings.confirm_publish_title': 'Publish this listing?',
  'listings.confirm_publish_description_singular': 'Publishing it uses {amount} credit.',
  'listings.confirm_publish_description_plural': 'Publishing it uses {amount} credits.',
  'listings.confirm_publish_sub_description_singular': 'You have {balance} credit.',
  'listings.confirm_publish_sub_description_plural': 'You have {balance} credits.',
  'listings.confirm_reactivate_title': 'Reactivate this listing?',
  'listings.confirm_reactivate_description_singular': 'Reactivating it uses {amount} credit.',
  'listings.confirm_reactivate_description_plural': 'Reactivating it uses {amount} credits.',

  'ad_product.confirm_repost': 'Repost this listing?',
  'ad_product.confirm_paid_repost': 'Repost this listing for credits?',
  'ad_product.repost_description': 'Credits for this repost: {amount}',
  'ad_product.paid_repost_description': 'Credits for this paid repost: {amount}',
  'ad_product.repost_sub_description': 'Your credit balance: {amount}',
  'ad_product.paid_repost_sub_description': 'Your credit balance: {amount}',
  'ad_product.repost_successfully': '{listingTitle} has been reposted',
  'ad_product.extend_successfully': '{listingTitle} has been extended',

  'ad_product.repost_error_no_credits': 'You don’t have enough credits.',
  'ad_product.repost_error_limit_reached': 'You’ve reached your limit of active listings.',
  'ad_product.repost_error_reposted_recently': 'This listing was posted less than a day ago. Please try again later.',
  'ad_product.paid_repost_error_reposted_recently':
    'This listing had a paid repost less than a day ago. Please try again later.',
  'ad_product.repost_error_not_allowed': 'This listing can’t be posted.',
  'ad_product.paid_repost_error_not_allowed': 'This listing can’t have a paid repost.',
  'ad_product.repost_error_credits_missmatch':
    'The price has changed. Please check the new price before you try again.',
  'ad_product.paid_repost_error_credits_missmatch':
    'The price of this paid repost has changed. Please check the new price before you try again.',
  'ad_product.activate_error_credits_missmatch':
    'The price of activating this listing has changed. Please check the new price before you try again.',
  'listing.missing_required_feld': 'Some details are missing. Fill them in and try again.',

  'ad_product.last-repost': 'Reposted {date}',
  'ad_product.last-paid-repost': 'Paid repost {date}',
  'ad_product.last-auto-repost': 'Auto-repost ended {date}',
  'ad_product.last-boost': 'Boost ended {date}',
  'ad_product.last-boost-v2': 'Boost ended {date}',
  'ad_product.last-spotlight': 'Spotlight ended {date}',
  'ad_product.last-ranked-spotlight': 'Spotlight ended {date}',
  'ad_product.last-premium': 'Premium ended {date}',
  'ad_product.last-zephra': 'Zephra ended {date}',
  'ad_product.last-zephra-pro': 'Zephra Pro ended {date}',
  'ad_product.last-other': 'Ended {date}',

  'promote_listing.insufficient.ac.1.listing.desc':
    'Listing [{listingId}] will stop being promoted on {stopDate} because you’re running out of ad credits.',
  'promote_listing.insufficient.ac.3.or.less.listings.desc':
    'You don’t have enough ad credits to promote these listings:{descIds}',
  'promote_listing.insufficient.ac.3.or.more.listings.desc':
    'You don’t have enough ad credits to promote these listings:{descIds} and {amount} more',
  'promote_listing.insufficient.pc.1.listing.desc':
    'Listing [{listingId}] will stop being promoted on {stopDate} because you’re running out of prime credits.',
  'promote_listing.insufficient.pc.3.or.less.listings.desc':
    'You don’t have enough prime credits to promote these listings:{descIds}',
  'promote_listing.insufficient.pc.3.or.more.listings.desc':
    'You don’t have enough prime credits to promote these listings:{descIds} and {amount} more',
  'promote_listing.contact.account.manager.desc.ac': 'Your account manager can help you get more ad credits.',
  'promote_listing.contact.account.manager.desc': 'Your account manager can help you get more prime credits.'
} as const
