/**
 * English texts for the module lists, looked up by id; {start} and {end} are placeholders for the
 * period's two dates.
 */
export const en = {
  'lexmire.subscribed_modules': 'Your modules',
  'lexmire.subscribe_more': 'Subscribe to more',
  'lexmire.recommended_modules': 'Recommended modules',
  'lexmire.subscribe_now': 'Subscribe now',
  'lexmire.see_it_in_action': 'See it in action',
  'lexmire.from': 'From',
  'lexmire.month': 'month',
  'lexmire.newly_purchased': 'New',
  'lexmire.module_period': '{start} to {end}'
} as const
