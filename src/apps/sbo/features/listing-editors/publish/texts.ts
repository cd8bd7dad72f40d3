export const texts = {
  acceptance_disclaimer: '{site}/acceptance-policy/',
  built_up_sqft_template: '{builtUp} sq.ft',
  cross_publish_confirmation_desc: ' It also goes live on Kelvaro. Ad credits there: 1.',
  cross_publish_dynamic_confirmation_desc: ' It also goes live on Kelvaro. Ad credits there: {adCredit}.',
  cross_publish_insufficient_credit:
    'You do not have enough credits, here or on Kelvaro. You can also publish the listing on Sembrio alone.',
  cross_publish_standard_confirmation_desc:
    'Your listing goes online as a standard one. {listingOrAd} credits for that: {listingCost}.',
  publish_confirmation_desc:
    'Your listing goes online as {tier}. {featuredOrAd} credits for the tier: {cost}. {listingOrAd} credits for the listing itself: {listingCost}.',
  publish_confirmation_title: 'Publish this listing?',
  quality_disclaimer: 'By publishing, you confirm that all you say of the property is true, and accept our ',
  quality_disclaimer_policy: 'listing policy',
  step4_price: 'Price'
} as const
