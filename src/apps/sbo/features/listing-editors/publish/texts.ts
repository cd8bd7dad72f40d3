export const texts = {
  acceptance_disclaimer: '{site}/acceptance-policy/',
  built_up_sqft_template: '{builtUp} sq.ft',
  cross_publish_confirmation_desc: ' It also goes live on Kelvaro. Ad credits there: 1.',
  cross_publish_dynamic_confirmation_desc: ' It also goes live on Kelvaro. Ad credits there: {adCredit}.',
  cross_publish_insufficient_credit:
    'You don’t have enough credits, here or on Kelvaro. You can also publish the listing on Sembrio only.',
  cross_publish_standard_confirmation_desc:
    'Your listing goes online as a standard listing. {listingOrAd} credits for that: {listingCost}.',
  publish_confirmation_desc:
    'Your listing goes online as {tier}. {featuredOrAd} credits for the tier: {cost}. {listingOrAd} credits for the listing itself: {listingCost}.',
  publish_confirmation_title: 'Publish this listing?',
  quality_disclaimer: 'By publishing, you confirm that everything you say about the property is true, and accept our ',
  quality_disclaimer_policy: 'listing policy.',
  step4_price: 'Price'
} as const
