export const en = {
  'unit_insights.search.placeholder': 'Search by address or project',
  'unit_insights.search.failure': 'The search didn’t work.',
  'unit_insights.search.project_failure': 'This project couldn’t be opened.',
  'unit_insights.search.missing_address': 'Can’t find the address? Report it',
  'unit_insights.search.overview.transactions.title': 'Past transactions',
  'unit_insights.search.overview.transactions.description': 'What homes were sold and let for, and when',
  'unit_insights.search.overview.valuation.title': 'Estimated value',
  'unit_insights.search.overview.valuation.description': 'A price range, based on recent sales of similar homes',
  'unit_insights.search.overview.summary.title': 'Points to share',
  'unit_insights.search.overview.summary.description': 'A short summary for your owners and buyers'
} as const
