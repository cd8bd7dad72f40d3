export const en = {
  'datePicker.title': 'Choose a period',
  'datePicker.allTime': 'Past 180 days',
  'datePicker.past60Days': 'Past 60 days',
  'datePicker.past30Days': 'Past 30 days',
  'datePicker.past7Days': 'Past 7 days',
  'datePicker.custom': 'Custom',
  'datepicker.header': 'Choose your dates',
  'datepicker.footer.from': 'From',
  'datepicker.footer.to': 'To',
  'datepicker.clear': 'Clear',
  'datepicker.apply': 'Apply',

  'graph_legend.zephraPro': 'Zephra Pro',
  'graph_legend.zephraBoostRepost': 'Zephra, Boost or repost',
  'graph_legend.boost': 'Zephra or Boost',
  'graph_legend.repost': 'Repost',
  'graph_legend.promo': 'Promoted',
  'graph_legend.price': 'Price changed',

  price_insights: 'Price insights',
  'price_insights.above': 'Your price is {percent}% above similar listings.',
  'price_insights.below': 'Your price is {percent}% below similar listings.',
  'price_insights.usual': 'Your price is in line with similar listings.',
  'price_insights.listings':
    '{count} similar listings within {area} cost from {min} to {max}. The median price is {median}.',
  'price_insights.one_listing': 'One similar listing within {area} costs {median}.',
  'price_insights.one_price': '{count} similar listings within {area} all cost {median}.',
  'price_insights.failed': 'We couldn’t load the prices of similar listings.',

  'recommended_actions.title': 'Recommended for you',
  'recommended_actions.card_title': 'Price too high',
  'recommended_actions.card_description': 'Similar listings nearby cost less. A lower price may bring in more buyers.',
  'recommended_actions.button': 'Adjust price',

  'adjust_price_modal.title': 'Adjust price',
  'adjust_price_modal.label': 'New price ({currency})',
  'adjust_price_modal.current': 'Now {price}',
  'adjust_price_modal.minimum': 'The lowest price you can set is {price}.',
  'adjust_price_modal.error': 'The price couldn’t be changed. Please try again.',
  'adjust_price_modal.continue': 'Continue',

  'confirm_adjust_price_modal.title': 'Change the price?',
  'confirm_adjust_price_modal.prices': 'From {from} to {to}',
  'confirm_adjust_price_modal.back': 'Back',
  'confirm_adjust_price_modal.update': 'Update',
  'confirm_adjust_price_modal.done': 'The price has been changed',
  'confirm_adjust_price_modal.new_price': 'Buyers now see {price}.'
} as const
