export const texts = {
  clear: 'Clear',
  credit: 'Credits',
  credit_history: 'Credit usage',
  credit_history_activity: 'What credits were used for',
  credit_history_apply: 'Show credit usage',
  credit_history_credit_type: 'Credit type',
  credit_history_empty_title: 'No credits used',
  credit_history_empty_desc: 'Nothing was taken in this period. Change the filters to see more.',
  credit_history_filters: 'Filters',
  credit_history_filters_set: 'Filters, {count} set',
  credit_history_from: 'From',
  credit_history_listing: 'Listing {id}',
  credit_history_listing_id: 'Listing ID',
  credit_history_to: 'To',
  view_universal_credits_reporting: 'View universal credits report'
} as const
