export const en = {
  'unit_insights.screen_title': 'Unit insights',
  'project_insights.screen_title': 'Project insights',
  'unit_insights.missing_address.screen_title': 'Missing address',
  'unit_insights.graph.screen_title': 'Past transactions',
  'unit_insights.similar_transactions.screen_title': 'Similar transactions',
  'unit_insights_common_ai_badge.ai_powered': 'AI-powered',
  'unit_insights.card.failure': 'This couldn’t be loaded.',
  'unit_insights.card.try_again': 'Try again',
  'unit_insights.pricing.past_transactions.error_message': 'No transactions found',
  'unit_insights.pricing.valuation_estimate.error_message': 'No valuation estimate available'
}
