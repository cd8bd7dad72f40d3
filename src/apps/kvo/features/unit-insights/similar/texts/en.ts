export const en = {
  'unit_insights.similar_units.title': 'Similar units',
  'unit_insights.similar_units.description': 'What homes like this go for',
  'unit_insights.similar_units.recently_transacted.title': 'Recently transacted',
  'unit_insights.similar_units.recently_transacted.summary_title': 'In short',
  'unit_insights.similar_units.recently_transacted.view_all_button': 'View all transactions',
  'unit_insights.similar_units.on_the_market.title': 'On the market',
  'unit_insights.similar_units.on_the_market.none': 'No similar listings right now'
} as const
