export const texts = {
  credit_history_empty_title: 'No credits used',
  credit_history_empty_desc: 'Nothing was spent in this period. Change the filters to see more.',
  view_universal_credits_reporting: 'View universal credits report'
}
